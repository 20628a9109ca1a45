import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { RetryView } from '@/components/containers/RetryView';
import { SpaceScreenSkeleton } from '@/components/skeleton/SpaceScreenSkeleton';

/** What is known about a list without rows. */
export type EmptyListState = {
  isLoading: boolean;
  isRefetching: boolean;
  /** Later pages may have posts that the member gets to see. */
  hasNextPage: boolean;
  hasFailed: boolean;
  onRefresh: () => void;
};

type EmptyListProps = EmptyListState & {
  spaceType: string;
  /** How much of the window the message stands in the middle of. */
  share: number;
  /** For lists that are empty for good. */
  children: ReactNode;
};

export function EmptyList({
  isLoading,
  isRefetching,
  hasNextPage,
  hasFailed,
  onRefresh,
  spaceType,
  share,
  children,
}: EmptyListProps) {
  const { height } = useWindowDimensions();
  if (isLoading) return <SpaceScreenSkeleton spaceType={spaceType} />;
  if (isRefetching) return null;
  if (hasFailed) {
    return (
      <View style={{ minHeight: height / 2 }}>
        <RetryView onRetry={onRefresh} />
      </View>
    );
  }
  if (hasNextPage) return null;
  return <View style={[styles.message, { minHeight: height * share }]}>{children}</View>;
}

const styles = StyleSheet.create({
  message: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 20 },
});
