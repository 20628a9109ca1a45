import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { SpaceScreenSkeleton } from '@/components/skeleton/SpaceScreenSkeleton';

import type { SpaceFeedState } from './useSpaceBase';

type EmptyListProps = {
  feed: SpaceFeedState;
  spaceType: string;
  /** How much of the window the message stands in the middle of. */
  share: number;
  /** For lists that are empty for good. */
  children: ReactNode;
};

export function EmptyList({ feed, spaceType, share, children }: EmptyListProps) {
  const { height } = useWindowDimensions();
  if (feed.isLoading) return <SpaceScreenSkeleton spaceType={spaceType} />;
  if (feed.isRefetching) return null;
  return <View style={[styles.message, { minHeight: height * share }]}>{children}</View>;
}

const styles = StyleSheet.create({
  message: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 20 },
});
