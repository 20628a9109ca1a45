import { createOnce, inList } from '@/api/createOnce';
import apiClient from '@/api/query/apiClient';
import { useMutation } from '@/api/query/useMutation';
import { getPostsByMemberId } from '@/api/urls/members';
import { getCreatePostUrlWithoutQueryParams } from '@/api/urls/posts';
import {
  useEngagementPoints,
  UserEngagementPointsPerAction,
} from '@/data/members/UserEngagementContext';
import { convertHtmlToTipTapContent } from '@/data/richText/convertHtmlToTipTapContent';
import { getPlainText } from '@/data/richText/plainText';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { useCommunityId } from '@/data/session/useCommunityId';
import { t } from '@/i18n/translate';

import type { Post } from './records';

/** Sends a post that a member has written. Fails unless the platform answers with the post. */
export function usePostSending<Written>(send: (written: Written) => Promise<Partial<Post> | null>) {
  const addPoints = useEngagementPoints();
  const { mutateAsync: sendPost, isLoading } = useMutation(
    async (written: Written) => {
      const post = await send(written);
      if (!post?.id) throw new Error(t('errors.requestFailed'));
      return post as Post;
    },
    {
      refusal: false,
      onSuccess() {
        void apiClient.refetchQueries(['get-posts']);
        void apiClient.refetchQueries(['get-home']);
        addPoints(UserEngagementPointsPerAction.CreatingAPost);
      },
    },
  );
  return { sendPost, isLoading };
}

type NewPost = {
  communityId: number;
  spaceId: number;
  postName: string;
  /** Markup of the legacy editor. */
  postBody: string;
};

/** Gives the address of the newest posts that the member has written. */
export function useOwnPostsUrl() {
  const communityId = useCommunityId();
  const { currentCommunityMember: member } = useCommunityMemberContext();
  return getPostsByMemberId({ communityId, memberId: member?.id ?? 0, pageParam: 1 });
}

/** What a legacy body says, whatever stands there for its files and mentions. */
const getWords = (markup: string | null | undefined) =>
  getPlainText(convertHtmlToTipTapContent(markup ?? '')).replaceAll(/\{trix-[^}]*\}|\s/g, '');

export function useCreatePostApi() {
  const ownPosts = useOwnPostsUrl();
  const { sendPost: createPost, isLoading } = usePostSending(
    ({ communityId, spaceId, postName, postBody }: NewPost) =>
      createOnce<Post>(
        {
          url: getCreatePostUrlWithoutQueryParams({ communityId, spaceId }),
          body: JSON.stringify({
            is_liking_enabled: true,
            is_comments_enabled: true,
            name: postName,
            body: postBody,
          }),
        },
        inList(
          ownPosts,
          ({ space, name, body }) =>
            space.id === spaceId &&
            (name ?? '') === postName &&
            getWords(body?.html) === getWords(postBody),
        ),
      ),
  );
  return { createPost, isLoading };
}
