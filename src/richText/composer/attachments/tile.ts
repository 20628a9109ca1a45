import { StyleSheet } from 'react-native';

import type { ComposerAttachment } from '@/data/uploads/records';

export type TileProps = {
  file: ComposerAttachment;
  /** The attachment's place in its list, from 0. */
  index: number;
  onPressRemoveAttachment: (id: string) => void;
  /** Starts an upload that failed once more. */
  onPressRetry: (id: string) => void;
};

export const TILE_HEIGHT = 56;

export const tileStyles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    // Large texts make it higher.
    minHeight: TILE_HEIGHT,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 10,
  },
});
