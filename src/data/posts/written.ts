import type { TopicData } from '@/data/spaces/lockScreenRecords';
import type { PickedMedia } from '@/device/filePicker/filePicker';

/** What a member writes of a post beside its text and its files. */
export type PostDetails = {
  title?: string;
  spaceId?: number;
  /** In the order in which they were picked. */
  topics?: TopicData[];
  /** The pictures of an image post as they were picked. Its files are what is cut out of them. */
  arrangement?: Arrangement;
};

export type Arrangement = {
  images: PickedMedia[];
  /** Width by height, of all frames. */
  ratio: number;
  /** Where the member has left the images, by ratio and address; an untouched one has no entry. */
  placements: Partial<Record<string, ImageCropState>>;
};

type Size = { width: number; height: number };

/** Where a picture lies in the crop frame, in the screen's units. */
export type ImageCropState = Size & {
  /** The picture's top left corner, seen from the frame's. */
  position: { x: number; y: number };
  /** The frame that it was placed in; a turned phone has another. */
  frame: Size;
};
