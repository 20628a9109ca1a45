import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import type { Post } from '@/data/posts/records';
import { CommunityScope } from '@/data/session/CommunityScope';
import { navigateTo, toHome } from '@/routes/navigateTo';
import type { AppNavigation, PostDetailsParams } from '@/routes/routes';

import { GoBackButton } from './GoBackButton';
import { PostDetailsHeaderRight } from './PostDetailsHeaderRight';

type PostHeader = Pick<PostDetailsParams, 'communityId' | 'hasToChangeCommunity'> & {
  post: Post | undefined;
  refetchPost: () => unknown;
};

/** A phone keeps this space by itself and doesn't know the option, which is for browsers. */
const leftEnd = { headerLeftContainerStyle: { paddingStart: 8 } };

/** Gives the header its buttons once the post is there. */
export function usePostHeader({
  post,
  communityId,
  hasToChangeCommunity,
  refetchPost,
}: PostHeader) {
  const navigation = useNavigation<AppNavigation>();

  const setButtons = useEffectEvent(() => {
    if (!post?.id) return navigation.setOptions({ headerRight: undefined });
    navigation.setOptions({
      headerRight: () => (
        <CommunityScope communityId={communityId}>
          <PostDetailsHeaderRight post={post} space={post.space} refetchPost={refetchPost} />
        </CommunityScope>
      ),
      // The screens below belong to another community: the way back leads to the current one's start.
      ...(hasToChangeCommunity && {
        headerLeft: () => <GoBackButton onPress={() => navigateTo(navigation, toHome())} />,
        ...leftEnd,
      }),
    });
  });
  useEffect(() => setButtons(), [post, communityId, hasToChangeCommunity]);
  // The next post may load in the same route: its header must not offer anything for this one.
  useEffect(() => () => navigation.setOptions({ headerRight: undefined }), [navigation]);
}
