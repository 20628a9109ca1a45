import { useState } from 'react';

import { useCreatePostImageApi, useEditPostImageApi } from '@/data/posts/imagePosts';
import type { Post } from '@/data/posts/records';
import type { PostDetails } from '@/data/posts/written';
import { useCommunityId } from '@/data/session/useCommunityId';
import { useCurrentSpaceContext } from '@/data/spaces/CurrentSpaceContext';
import { canPostOnImageSpace } from '@/data/spaces/postingPermissions';
import { removeFile } from '@/data/uploads/draftFiles';
import { getImagePostPlace } from '@/data/writing/places';
import type { Written } from '@/data/writing/records';
import { getDraft } from '@/data/writing/store';
import { useWrittenPost } from '@/screens/shared/createPost/useWrittenPost';

import { getCaption } from './caption/getCaption';
import { arrangeImages, transformPostImageToImagePickerAsset } from './images';

type WrittenPost = Written & { post: PostDetails };

const readPost = (edited: Post | undefined) => ({
  text: edited ? getCaption(edited) : '',
  post: {
    topics: edited?.topics ?? [],
    arrangement: arrangeImages(
      edited?.gallery?.images?.map(transformPostImageToImagePickerAsset) ?? [],
    ),
  },
});

/** What a member makes of a new image post, or of the one that is edited. */
export function useImagePost(edited?: Post) {
  const place = getImagePostPlace(useCommunityId(), edited?.id);
  const creation = useCreatePostImageApi();
  const edition = useEditPostImageApi(edited);
  const { findSent } = edited ? edition : creation;
  const { currentSpace } = useCurrentSpaceContext();
  // A notification may lead to another space and back.
  const [begunIn] = useState(() => {
    const takesImages = currentSpace?.space_type === 'image' && canPostOnImageSpace(currentSpace);
    return takesImages && !edited ? currentSpace : undefined;
  });
  const { written, isSending, change } = useWrittenPost(place, findSent, begunIn);

  // Shows the stored post until the member changes something.
  const complete = (draft: Written): WrittenPost =>
    draft.post ? { ...draft, post: draft.post } : { ...draft, ...readPost(edited) };

  const changePost = (getChanges: (latest: WrittenPost) => Partial<Written>) =>
    change((draft) => {
      const latest = complete(draft);
      return { ...latest, ...getChanges(latest) };
    });
  const changeDetails = (getDetails: (latest: PostDetails) => PostDetails) =>
    changePost(({ post }) => ({ post: { ...post, ...getDetails(post) } }));

  return {
    place,
    written: written && complete(written),
    /** The space from which the form is opened. */
    begunIn,
    isSending,
    saveImagePost: edited ? edition.editImagePost : creation.createImagePost,
    changeText: (text: string) => changePost(() => ({ text })),
    changeDetails,
    /** Also removes the cut pictures and their uploads, which no longer match the frames. */
    changeArrangement(getArrangement: (latest: PostDetails) => PostDetails['arrangement']) {
      getDraft(place)?.files.forEach(({ id }) => removeFile(place, id));
      changeDetails((latest) => ({ arrangement: getArrangement(latest) }));
    },
  };
}
