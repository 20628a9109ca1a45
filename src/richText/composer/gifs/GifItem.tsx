import { StyleSheet, TouchableOpacity, useWindowDimensions } from 'react-native';

import { LazyImage } from '@/components/images/LazyImage';
import { getSheetMargin } from '@/components/sheets/sheetShape';
import type { GifResult } from '@/data/gifs/records';

/** What the two columns leave free beside and between the tiles. */
const FREE_WIDTH = 60;

type GifItemProps = { item: GifResult; onPress: (gif: GifResult) => void };

/** A GIF in its own proportions, in one of two columns. */
export function GifItem({ item, onPress }: GifItemProps) {
  const { url, width, height } = item.images.fixed_width;
  const { width: windowWidth } = useWindowDimensions();
  const tileWidth = (windowWidth - 2 * getSheetMargin(windowWidth) - FREE_WIDTH) / 2;
  const tileHeight = (tileWidth * parseInt(height, 10)) / parseInt(width, 10);
  return (
    <TouchableOpacity
      accessibilityLabel="Gif Item"
      accessibilityRole="button"
      onPress={() => onPress(item)}
      style={[styles.tile, { width: tileWidth }]}
      testID="gif-item"
    >
      <LazyImage source={{ uri: url }} style={{ width: tileWidth, height: tileHeight }} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  tile: { margin: 8, borderRadius: 8, overflow: 'hidden' },
});
