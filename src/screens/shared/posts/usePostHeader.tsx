import { useNavigation } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect } from 'react';

import type { Post } from '@/data/posts/records';
import { CommunityScope } from '@/data/session/CommunityScope';
import type { AppNavigation, PostDetailsParams } from '@/routes/routes';

import { PostDetailsHeaderRight } from './PostDetailsHeaderRight';

type PostHeader = Pick<PostDetailsParams, 'communityId'> & {
  post: Post | undefined;
  refetchPost: () => unknown;
};

/** Gives the header its buttons once the post is there. */
export function usePostHeader({ post, communityId, refetchPost }: PostHeader) {
  const navigation = useNavigation<AppNavigation>();

  const setButtons = useEffectEvent(() => {
    // What holds the buttons' place stays until then.
    if (!post?.id) return;
    navigation.setOptions({
      headerRight: () => (
        <CommunityScope communityId={communityId}>
          <PostDetailsHeaderRight post={post} space={post.space} refetchPost={refetchPost} />
        </CommunityScope>
      ),
    });
  });
  // Before anything is drawn: a post that is known has its buttons from the start.
  useLayoutEffect(() => setButtons(), [post, communityId]);
  // The next post may load in the same route: its header must not offer anything for this one.
  const postId = post?.id;
  useLayoutEffect(() => {
    if (postId) return () => navigation.setOptions({ headerRight: undefined });
    return undefined;
  }, [navigation, postId]);
}
