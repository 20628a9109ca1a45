import apiClient from '@/api/query/apiClient';
import { updatePostEverywhere } from '@/data/posts/cache';
import type { Post } from '@/data/posts/records';
import { CommunityScope } from '@/data/session/CommunityScope';
import { useCommunityId } from '@/data/session/useCommunityId';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';
import type { ModalScreenProps } from '@/routes/routes';
import type { PageMessage } from '@/screens/shared/webPage/pageMessage';
import { settleWithin } from '@/utils/settleWithin';

import { hook } from './editorScripts';
import { PostEditorPage } from './PostEditorPage';
import { REFRESH_LIMIT_MS } from './refreshLimit';

type EditPostProps = ModalScreenProps<'EditPostScreen'>;

/** The community's own editor for a text post. */
export function EditPostScreen(props: EditPostProps) {
  return (
    <CommunityScope communityId={props.route.params.communityId}>
      <PostEditor {...props} />
    </CommunityScope>
  );
}

function PostEditor({ navigation, route }: EditPostProps) {
  const { post } = route.params;
  const communityId = useCommunityId();

  const finish = async () => {
    await settleWithin(REFRESH_LIMIT_MS, refreshPost(communityId, post));
    showToast(t('post.editPostSuccess'));
    // By now the member may be elsewhere.
    if (navigation.isFocused()) navigation.goBack();
  };

  const receive = ({ type }: PageMessage) => {
    if (type === 'EDIT_POST_COMPLETED') void finish();
  };

  return (
    <PostEditorPage
      path={`posts/${post.id}/edit`}
      script={hook('onSavePost', '{ type: "EDIT_POST_COMPLETED" }')}
      onMessage={receive}
    />
  );
}

/** The details are asked for again; the feeds take the new text over from them. */
async function refreshPost(communityId: number, { id: postId, space }: Post) {
  const key = ['get-post', communityId, postId, space?.id];
  await apiClient.refetchQueries(key);
  const fresh = apiClient.getQueryData<Post>(key);
  if (fresh?.id) updatePostEverywhere({ communityId, postId }, () => fresh);
}
