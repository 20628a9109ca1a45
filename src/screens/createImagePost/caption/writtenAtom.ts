import { atom } from 'jotai';

import type { TopicData } from '@/data/spaces/lockScreenRecords';
import type { Space } from '@/data/spaces/records';

export type Written = {
  /** With a token for each mention. */
  postBody: string;
  /** Picked by the member. */
  space?: Space;
  /** In the order in which they were picked. */
  topics: TopicData[];
};

/** Outlives the caption's screen: whoever goes back to move an image finds their text again. */
export const writtenAtom = atom<Written | null>(null);
