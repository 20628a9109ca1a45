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
    // Keeps the placeholder until the post is there.
    if (!post?.id) return;
    navigation.setOptions({
      headerRight: () => (
        <CommunityScope communityId={communityId}>
          <PostDetailsHeaderRight post={post} space={post.space} refetchPost={refetchPost} />
        </CommunityScope>
      ),
    });
  });
  // A layout effect, so that a cached post has its buttons from the first frame.
  useLayoutEffect(() => setButtons(), [post, communityId]);
  // Another post may load in the same route: its header must not offer anything for this one.
  const postId = post?.id;
  useLayoutEffect(() => {
    if (postId) return () => navigation.setOptions({ headerRight: undefined });
    return undefined;
  }, [navigation, postId]);
}
