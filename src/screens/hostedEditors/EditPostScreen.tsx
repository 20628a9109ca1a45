import apiClient from '@/api/query/apiClient';
import { keepThroughOlderAnswers } from '@/api/query/earlyChanges';
import { queryClient } from '@/api/query/queryClient';
import { updatePostEverywhere } from '@/data/posts/cache';
import { POST_KEY } from '@/data/posts/keys';
import type { Post } from '@/data/posts/records';
import { ADVANCED_SEARCH_KEY } from '@/data/search/keys';
import { useCommunityId } from '@/data/session/useCommunityId';
import type { ModalScreenProps } from '@/routes/routes';
import type { PageMessage } from '@/screens/webPages/pageMessage';
import { callSite } from '@/screens/webPages/siteScript';

import { finishEditing } from './finishEditing';
import { PostEditorPage } from './PostEditorPage';

/** The community's own editor for a text post. */
export function EditPostScreen({ navigation, route }: ModalScreenProps<'EditPostScreen'>) {
  const { post } = route.params;
  const communityId = useCommunityId();

  const receive = ({ type }: PageMessage) => {
    if (type !== 'EDIT_POST_COMPLETED') return false;
    const refresh = refreshPost(communityId, post);
    void finishEditing({ navigation, refresh, message: 'post.editPostSuccess' });
    return true;
  };

  return (
    <PostEditorPage
      path={`posts/${post.id}/edit`}
      calls={callSite('tellOf', 'onSavePost', { type: 'EDIT_POST_COMPLETED' })}
      onMessage={receive}
    />
  );
}

/** Asks for the post's details again; the feeds take the new text over from their answer. */
async function refreshPost(communityId: number, { id: postId, space }: Post) {
  // The post may have been opened from a search.
  void apiClient.invalidateQueries([ADVANCED_SEARCH_KEY, communityId]);
  const key = [POST_KEY, communityId, postId, space?.id];
  await apiClient.refetchQueries(key);
  const { data: fresh, status } = queryClient.getQueryState<Post>(key) ?? {};
  // After a failure the entry is the post from before, and the feeds may know better.
  if (fresh && status === 'success') {
    keepThroughOlderAnswers([updatePostEverywhere({ communityId, postId }, () => fresh)]);
  }
}
