import { useState } from 'react';

import { useCreatePostImageApi, useEditPostImageApi } from '@/data/posts/imagePosts';
import type { Post } from '@/data/posts/records';
import type { PostDetails } from '@/data/posts/written';
import { useCommunityId } from '@/data/session/useCommunityId';
import { useCurrentSpaceContext } from '@/data/spaces/CurrentSpaceContext';
import { canPostOnImageSpace } from '@/data/spaces/postingPermissions';
import { removeFile } from '@/data/uploads/draftFiles';
import { forgetForm } from '@/data/writing/formSending';
import { getImagePostPlace } from '@/data/writing/places';
import { getDraft } from '@/data/writing/store';
import { useWrittenPost } from '@/screens/createPost/useWrittenPost';

/** What a member makes of a new image post, or of the one that is edited. */
export function useImagePost(edited?: Post) {
  const place = getImagePostPlace(useCommunityId(), edited?.id);
  const { createImagePost, findSent } = useCreatePostImageApi();
  const editImagePost = useEditPostImageApi(edited);
  const { currentSpace } = useCurrentSpaceContext();
  // A notification may lead to another space and back.
  const [opener] = useState(() => {
    const takesImages = currentSpace?.space_type === 'image' && canPostOnImageSpace(currentSpace);
    return takesImages && !edited ? currentSpace : undefined;
  });
  const find = edited ? undefined : findSent;
  const { written, isSending, change } = useWrittenPost(place, opener, find);

  const changeDetails = (getDetails: (latest: PostDetails) => PostDetails) =>
    change(({ post }) => ({ post: { ...post, ...getDetails(post) } }));
  const removeFiles = () => getDraft(place)?.files.forEach(({ id }) => removeFile(place, id));

  return {
    place,
    written,
    /** The space from which the form is opened. */
    opener,
    isSending,
    /** For a new post. */
    find,
    saveImagePost: edited ? editImagePost : createImagePost,
    changeText: (text: string) => change(() => ({ text })),
    changeDetails,
    /** Also removes the cut pictures and their uploads, which no longer match the frames. */
    changeArrangement(getArrangement: (latest: PostDetails) => PostDetails['arrangement']) {
      removeFiles();
      changeDetails((latest) => ({ arrangement: getArrangement(latest) }));
    },
    discard() {
      removeFiles();
      forgetForm(place);
    },
  };
}
