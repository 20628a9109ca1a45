import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

import type { PictureProps } from './types';

/** Fills its parent with a picture, which the device keeps for the next time. */
export const Picture = ({ source, isDimmed, contentFit = 'cover', ...props }: PictureProps) => (
  <Image
    source={source}
    contentFit={contentFit}
    placeholderContentFit="cover"
    cachePolicy="memory-disk"
    transition={null}
    // A list's row shows nothing of the picture before; a new key also takes away a placeholder.
    recyclingKey={typeof source === 'object' ? (source?.uri ?? null) : null}
    {...props}
    style={[styles.picture, isDimmed && styles.dimmed]}
  />
);

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%' },
  dimmed: { opacity: 0.3 },
});
