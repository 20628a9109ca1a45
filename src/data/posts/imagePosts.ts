import { createOnce, inList } from '@/api/createOnce';
import { fetchRequest } from '@/api/fetchRequest';
import apiClient from '@/api/query/apiClient';
import { asList } from '@/api/query/asList';
import { createPostImageUrl, editPostImageUrl } from '@/api/urls/posts';
import { convertPlainTextToTiptap } from '@/data/richText/convertPlainTextToTiptap';
import { isSameBodyAs } from '@/data/richText/isSameBody';
import { useCommunityId } from '@/data/session/useCommunityId';
import type { TopicData } from '@/data/spaces/lockScreenRecords';
import type { ComposerAttachment } from '@/data/uploads/records';

import { useOwnPostsUrl, usePostSending } from './creation';
import type { Post } from './records';

type WrittenImagePost = {
  spaceId: number;
  /** Plain text, with a token for each mention. */
  postBody: string;
  /** The uploaded images, in their order. */
  attachments: ComposerAttachment[];
  topics: TopicData[];
};

export const getImageAttributes = (attachments: ComposerAttachment[]) =>
  attachments.map(({ signedId, width = 0, height = 0, order = 0 }) => ({
    signed_id: signedId,
    width,
    height,
    order,
  }));

const getBody = ({ postBody, attachments, topics }: WrittenImagePost) =>
  JSON.stringify({
    is_liking_enabled: true,
    is_comments_enabled: true,
    topics: topics.map(({ id }) => id),
    tiptap_body: { body: convertPlainTextToTiptap(postBody) },
    gallery_attributes: { images_attributes: getImageAttributes(attachments) },
  });

export function useCreatePostImageApi() {
  const communityId = useCommunityId();
  const ownPosts = useOwnPostsUrl();
  const { sendPost: createImagePost, isLoading } = usePostSending((written: WrittenImagePost) =>
    createOnce<Post>(
      {
        url: createPostImageUrl({ communityId, spaceId: written.spaceId }),
        body: getBody(written),
      },
      inList(
        ownPosts,
        ({ space, gallery, tiptap_body }) =>
          space.id === written.spaceId &&
          asList(gallery?.images).length === written.attachments.length &&
          isSameBodyAs(tiptap_body, convertPlainTextToTiptap(written.postBody), []),
      ),
    ),
  );
  return { createImagePost, isLoading };
}

export function useEditPostImageApi() {
  const communityId = useCommunityId();
  const { sendPost, isLoading } = usePostSending(
    ({ postId, ...written }: WrittenImagePost & { postId: number }) =>
      fetchRequest<Post>(
        editPostImageUrl({ communityId, spaceId: written.spaceId, postId }),
        { method: 'PUT', body: getBody(written) },
        true,
      ),
  );
  const editImagePost = async (written: WrittenImagePost & { postId: number }) => {
    const saved = await sendPost(written);
    void apiClient.refetchQueries(['get-post', communityId, written.postId, written.spaceId]);
    return saved;
  };
  return { editImagePost, isLoading };
}
