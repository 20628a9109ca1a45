import { atom, useAtom } from 'jotai';

import type { Post } from '@/data/posts/records';
import { useCommunityId } from '@/data/session/useCommunityId';
import type { TopicData } from '@/data/spaces/lockScreenRecords';
import type { Space } from '@/data/spaces/records';

import type { Placements } from './arrange/cutImages';
import {
  type AspectRatio,
  aspectRatios,
  findClosestAspectRatioIndex,
} from './cropper/aspectRatios';
import { type PostImageAsset, transformPostImageToImagePickerAsset } from './images';
import { keepWords } from './keptWords';

export type Arrangement = {
  images: PostImageAsset[];
  ratio: AspectRatio;
  placements: Placements;
};

export type Written = {
  /** With a token for each mention. */
  postBody: string;
  /** Picked by the member. */
  space?: Space;
  /** In the order in which they were picked. */
  topics: TopicData[];
};

type UnfinishedPost = { arrangement?: Arrangement; written?: Written };

/** The first image decides the ratio. */
export const arrangeImages = (images: PostImageAsset[]): Arrangement | undefined =>
  images[0] && {
    images,
    ratio: aspectRatios[findClosestAspectRatioIndex(images[0])] ?? aspectRatios[0],
    placements: {},
  };

/** By community, and the post that is edited. */
const unfinishedPosts = atom<Partial<Record<string, UnfinishedPost>>>({});

/**
 * What a member has made of a new image post, or of the one that is edited. It outlives the screens:
 * a tapped notification of another community closes them all, unasked.
 */
export function useUnfinishedPost(post?: Post) {
  const communityId = useCommunityId();
  const key = `${communityId}-${post?.id ?? 'new'}`;
  const [posts, setPosts] = useAtom(unfinishedPosts);
  const untouched: UnfinishedPost = {
    arrangement: arrangeImages(
      post?.gallery?.images?.map(transformPostImageToImagePickerAsset) ?? [],
    ),
  };
  const unfinished = posts[key] ?? untouched;

  const change = (getChanged: (latest: UnfinishedPost) => UnfinishedPost | undefined) =>
    setPosts((held) => {
      const latest = held[key];
      const changed = getChanged(latest ?? untouched);
      if (!post && changed?.written !== latest?.written) keepWords(communityId, changed?.written);
      return { ...held, [key]: changed };
    });

  return {
    ...unfinished,
    change: (getChanges: (latest: UnfinishedPost) => UnfinishedPost) =>
      change((latest) => ({ ...latest, ...getChanges(latest) })),
    /** Whoever leaves begins with other pictures. What they wrote stays, as in the form for texts. */
    forgetPictures: () =>
      change(({ written }) => (!post && written?.postBody.trim() ? { written } : undefined)),
    /** Once it is published, unless the member has gone on with it since. */
    forgetPublished: () =>
      change((latest) => {
        const { arrangement, written } = unfinished;
        const isPublished =
          (latest.arrangement ?? arrangement) === arrangement && latest.written === written;
        return isPublished ? undefined : latest;
      }),
  };
}
