import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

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
    if (!post?.id) return navigation.setOptions({ headerRight: undefined });
    navigation.setOptions({
      headerRight: () => (
        <CommunityScope communityId={communityId}>
          <PostDetailsHeaderRight post={post} space={post.space} refetchPost={refetchPost} />
        </CommunityScope>
      ),
    });
  });
  useEffect(() => setButtons(), [post, communityId]);
  // The next post may load in the same route: its header must not offer anything for this one.
  useEffect(() => () => navigation.setOptions({ headerRight: undefined }), [navigation]);
}
