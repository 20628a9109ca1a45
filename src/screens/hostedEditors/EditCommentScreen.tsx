import { View } from 'react-native';

import { AnimatedKeyboardAwareView } from '@/components/containers/AnimatedKeyboardAwareView';
import { useTheme } from '@/components/theme/useTheme';
import { refetchComments } from '@/data/comments/cache';
import { useCommunityId } from '@/data/session/useCommunityId';
import type { ScreenProps } from '@/routes/routes';
import type { PageMessage } from '@/screens/webPages/pageMessage';
import { callSite } from '@/screens/webPages/siteScript';

import { finishEditing } from './finishEditing';
import { HostedEditorPage } from './HostedEditorPage';

/** The community's own editor for a comment or a reply. */
export function EditCommentScreen({ navigation, route }: ScreenProps<'EditCommentScreen'>) {
  const { background } = useTheme();
  const { comment } = route.params;
  const communityId = useCommunityId();

  const receive = ({ type }: PageMessage) => {
    if (type !== 'EDIT_COMMENT_COMPLETED') return false;
    const refresh = refetchComments(communityId, comment.post_id);
    void finishEditing({ navigation, refresh, message: 'post.editCommentSuccess' });
    return true;
  };

  return (
    <View style={{ flex: 1, backgroundColor: background.primary }}>
      <HostedEditorPage
        path={`comments/${comment.id}/edit`}
        calls={callSite('tellOf', 'onSaveComment', { type: 'EDIT_COMMENT_COMPLETED' })}
        onMessage={receive}
      />
      <AnimatedKeyboardAwareView />
    </View>
  );
}
