/*
 * Lays a placeholder in the background colour over the top of its parent, letting touches through.
 * It keeps no loading state: the parent passes the size and removes it.
 */
import { StyleSheet, View } from 'react-native';

import { Skeleton } from '@/components/skeleton/Skeleton';
import { useTheme } from '@/components/theme/useTheme';

/** Covers a video until its page has loaded. */
export function EmbedRendererSkeleton({ height, width }: { height: number; width: number }) {
  const { background } = useTheme();
  return (
    <View
      pointerEvents="none"
      testID="embed-skeleton"
      style={[styles.cover, { height, backgroundColor: background.primary }]}
    >
      <Skeleton.Shape height={height} width={width} shouldAddMargin={false} />
    </View>
  );
}

/**
 * The height set in the component takes precedence over the `bottom: 0` of `absoluteFill`.
 */
const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, zIndex: 1 } });
