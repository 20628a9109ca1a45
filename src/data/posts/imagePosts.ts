import { fetchRequest } from '@/api/fetchRequest';
import apiClient from '@/api/query/apiClient';
import { createPostImageUrl, editPostImageUrl } from '@/api/urls/posts';
import { convertPlainTextToTiptap } from '@/data/richText/convertPlainTextToTiptap';
import { useCommunityId } from '@/data/session/useCommunityId';
import type { ComposerAttachment } from '@/data/uploads/records';
import type { Outgoing, Written } from '@/data/writing/records';
import { sendOnce } from '@/data/writing/sendOnce';

import { useFindSentPost, usePostSending } from './creation';
import { POST_KEY } from './keys';
import type { Post } from './records';

const getImageAttributes = (files: ComposerAttachment[]) =>
  files.map(({ signedId, width = 0, height = 0, order = 0 }) => ({
    signed_id: signedId,
    width,
    height,
    order,
  }));

const getBody = ({ text, files, post }: Written) =>
  JSON.stringify({
    is_liking_enabled: true,
    is_comments_enabled: true,
    topics: (post?.topics ?? []).map(({ id }) => id),
    tiptap_body: { body: convertPlainTextToTiptap(text) },
    gallery_attributes: { images_attributes: getImageAttributes(files) },
  });

export function useCreatePostImageApi() {
  const communityId = useCommunityId();
  const findSent = useFindSentPost();
  const createImagePost = usePostSending((outgoing) =>
    sendOnce(
      outgoing,
      {
        url: createPostImageUrl({ communityId, spaceId: outgoing.post?.spaceId ?? 0 }),
        body: getBody(outgoing),
        failure: 'errors.unableToCreatePost',
      },
      findSent,
    ),
  );
  return { createImagePost, findSent };
}

/** Saves an edited image post. The request is idempotent. */
export function useEditPostImageApi(edited: Post | undefined) {
  const communityId = useCommunityId();
  const place = { communityId, spaceId: edited?.space.id ?? 0, postId: edited?.id ?? 0 };
  const sendPost = usePostSending((outgoing) =>
    fetchRequest<Post>(
      editPostImageUrl(place),
      { method: 'PUT', body: getBody(outgoing), failure: 'errors.unableToCreatePost' },
      true,
    ),
  );
  return async (outgoing: Outgoing) => {
    const saved = await sendPost(outgoing);
    void apiClient.refetchQueries([POST_KEY, communityId, place.postId, place.spaceId]);
    return saved;
  };
}
