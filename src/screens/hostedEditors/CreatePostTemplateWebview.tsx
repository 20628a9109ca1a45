import { useNavigation } from '@react-navigation/native';
import { useColorScheme } from 'react-native';

import apiClient from '@/api/query/apiClient';
import { useCommunityId } from '@/data/session/useCommunityId';
import { getSpaceScreenBySpace } from '@/data/spaces/getSpaceScreen';
import type { Space } from '@/data/spaces/records';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';
import { showNewPost } from '@/routes/showNewPost';
import type { PageMessage } from '@/screens/shared/webPage/pageMessage';
import { settleWithin } from '@/utils/settleWithin';

import { hook, setAppearance } from './editorScripts';
import { PostEditorPage } from './PostEditorPage';
import { REFRESH_LIMIT_MS } from './refreshLimit';

type CreatePostTemplateWebviewProps = {
  /** Where the post is to stand; the page asks for it when there is none. */
  space?: Space | null;
};

type SavedPost = { id?: number; space_id?: number };

/** The community's own editor for a new post. */
export function CreatePostTemplateWebview({ space }: CreatePostTemplateWebviewProps) {
  const navigation = useNavigation();
  const communityId = useCommunityId();
  const isDark = useColorScheme() === 'dark';

  const finish = async (post: SavedPost) => {
    const spaceId = Number(space?.id ?? post.space_id ?? 0);
    const refresh = apiClient.refetchQueries(['get-posts', communityId, spaceId]);
    await settleWithin(REFRESH_LIMIT_MS, refresh);
    // By now the member may be elsewhere.
    if (navigation.isFocused()) {
      showNewPost({
        postId: Number(post.id ?? 0),
        spaceId,
        communityId,
        spaceScreen: space ? getSpaceScreenBySpace(space) : undefined,
      });
    }
    showToast(t('post.createPostSuccess'));
  };

  const receive = ({ type, post }: PageMessage) => {
    if (type === 'CREATE_POST_COMPLETED' && post) void finish(post);
  };

  return (
    <PostEditorPage
      path="posts/new"
      query={{ space_id: space?.id }}
      script={
        setAppearance(isDark) + hook('onSavePost', '{ post: saved, type: "CREATE_POST_COMPLETED" }')
      }
      onMessage={receive}
    />
  );
}
