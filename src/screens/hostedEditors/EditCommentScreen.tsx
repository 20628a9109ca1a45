import { View } from 'react-native';

import { AnimatedKeyboardAwareView } from '@/components/containers/AnimatedKeyboardAwareView';
import { useTheme } from '@/components/theme/useTheme';
import { refetchComments } from '@/data/comments/cache';
import { CommunityScope } from '@/data/session/CommunityScope';
import { useCommunityId } from '@/data/session/useCommunityId';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';
import type { ScreenProps } from '@/routes/routes';
import type { PageMessage } from '@/screens/shared/webPage/pageMessage';
import { settleWithin } from '@/utils/settleWithin';

import { hook } from './editorScripts';
import { HostedEditorPage } from './HostedEditorPage';
import { REFRESH_LIMIT_MS } from './refreshLimit';

type EditCommentProps = ScreenProps<'EditCommentScreen'>;

/** The community's own editor for a comment or a reply. */
export function EditCommentScreen(props: EditCommentProps) {
  return (
    <CommunityScope communityId={props.route.params.communityId}>
      <CommentEditor {...props} />
    </CommunityScope>
  );
}

function CommentEditor({ navigation, route }: EditCommentProps) {
  const { background } = useTheme();
  const { comment } = route.params;
  const communityId = useCommunityId();

  const finish = async () => {
    await settleWithin(REFRESH_LIMIT_MS, refetchComments(communityId, comment.post_id));
    // By now the member may be elsewhere.
    if (navigation.isFocused()) navigation.goBack();
    showToast(t('post.editCommentSuccess'));
  };

  const receive = ({ type }: PageMessage) => {
    if (type === 'EDIT_COMMENT_COMPLETED') void finish();
  };

  return (
    <View style={{ flex: 1, backgroundColor: background.primary }}>
      <HostedEditorPage
        path={`comments/${comment.id}/edit`}
        script={hook('onSaveComment', '{ comment: saved, type: "EDIT_COMMENT_COMPLETED" }')}
        onMessage={receive}
      />
      <AnimatedKeyboardAwareView />
    </View>
  );
}
