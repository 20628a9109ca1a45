import { fetchRequest } from '@/api/fetchRequest';
import apiClient from '@/api/query/apiClient';
import { useMutation } from '@/api/query/useMutation';
import { getCreatePostUrlWithoutQueryParams } from '@/api/urls/posts';
import {
  useEngagementPoints,
  UserEngagementPointsPerAction,
} from '@/data/members/UserEngagementContext';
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

export function useCreatePostApi() {
  const { sendPost: createPost, isLoading } = usePostSending(
    ({ communityId, spaceId, postName, postBody }: NewPost) =>
      fetchRequest<Post>(
        getCreatePostUrlWithoutQueryParams({ communityId, spaceId }),
        {
          method: 'POST',
          body: JSON.stringify({
            is_liking_enabled: true,
            is_comments_enabled: true,
            name: postName,
            body: postBody,
          }),
        },
        true,
      ),
  );
  return { createPost, isLoading };
}
