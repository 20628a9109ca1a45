import { findInList } from '@/api/ask';
import apiClient from '@/api/query/apiClient';
import { useMutate } from '@/api/query/useMutation';
import { getPostsByMemberId } from '@/api/urls/members';
import { getCreatePostUrlWithoutQueryParams } from '@/api/urls/posts';
import { HOME_KEY } from '@/data/home/keys';
import {
  useEngagementPoints,
  UserEngagementPointsPerAction,
} from '@/data/members/UserEngagementContext';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { useCommunityId } from '@/data/session/useCommunityId';
import type { Outgoing } from '@/data/writing/records';
import { type FindSent, isNewer, sendOnce } from '@/data/writing/sendOnce';
import { playHaptic } from '@/device/haptics/haptics';
import { t } from '@/i18n/translate';

import { isSamePost } from './isSamePost';
import { POSTS_KEY } from './keys';
import type { Post } from './records';

/** Sends a post that a member has written. Fails unless the platform answers with the post. */
export function usePostSending(send: (outgoing: Outgoing) => Promise<Partial<Post> | null>) {
  const addPoints = useEngagementPoints();
  return useMutate(
    async (outgoing: Outgoing) => {
      const post = await send(outgoing);
      if (!post?.id) throw new Error(t('errors.requestFailed'));
      return post as Post;
    },
    {
      refusal: false,
      onSuccess() {
        void apiClient.refetchQueries([POSTS_KEY]);
        void apiClient.refetchQueries([HOME_KEY]);
        addPoints(UserEngagementPointsPerAction.CreatingAPost);
      },
      onError: () => playHaptic('error'),
    },
  );
}

/** Looks among the member's newest posts for one that may have arrived. */
export function useFindSentPost(): FindSent<Post> {
  const communityId = useCommunityId();
  const { currentCommunityMember: member } = useCommunityMemberContext();
  const url = member?.id
    ? getPostsByMemberId({ communityId, memberId: member.id, pageParam: 1 })
    : undefined;
  return (outgoing) =>
    findInList<Post>(url, (post) => isNewer(outgoing, post) && isSamePost(post, outgoing));
}

/** `getMarkup` writes a text and the ids of its uploads as the platform expects them. */
export function useCreatePostApi(getMarkup: (text: string, uploadIds: string[]) => string) {
  const communityId = useCommunityId();
  const findSent = useFindSentPost();
  const createPost = usePostSending((outgoing) => {
    const { text, files, post: { title = '', spaceId = 0 } = {} } = outgoing;
    const uploadIds = files.flatMap(({ attachableSgid }) => attachableSgid ?? []);
    const request = {
      url: getCreatePostUrlWithoutQueryParams({ communityId, spaceId }),
      body: JSON.stringify({
        is_liking_enabled: true,
        is_comments_enabled: true,
        name: title,
        body: getMarkup(text, uploadIds),
      }),
      failure: 'errors.unableToCreatePost' as const,
    };
    return sendOnce(outgoing, request, findSent);
  });
  return { createPost, findSent };
}
