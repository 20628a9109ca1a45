import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';

import { HStack } from '../stacks/HStack';
import { ItemSeparatorComponent } from '../stacks/ItemSeparatorComponent';
import { VStack } from '../stacks/VStack';
import { Skeleton } from './Skeleton';

type PostItemSkeletonProps = {
  /** The kind of space whose posts are loading; most look like those of a basic one. */
  spaceType?: string;
  backgroundColor?: string;
};

export const PostItemSkeleton = memo(function PostItemSkeleton({
  spaceType = 'basic',
  backgroundColor,
}: PostItemSkeletonProps) {
  const { background } = useTheme();
  return (
    <>
      <View style={[styles.card, { backgroundColor: backgroundColor ?? background.primary }]}>
        {spaceType === 'image' ? (
          <ImagePost />
        ) : spaceType === 'event' ? (
          <EventPost />
        ) : (
          <BasicPost />
        )}
      </View>
      <ItemSeparatorComponent />
    </>
  );
});

function ContentRow({ children }: { children: ReactNode }) {
  return (
    <View style={styles.contentRow}>
      <View style={styles.column}>{children}</View>
    </View>
  );
}

/** Of few layers: the start of the app draws five of them before anything else. */
function BasicPost() {
  return (
    <>
      <View style={styles.lines}>
        <Skeleton.Row width="40%" />
        <View style={styles.author}>
          <Skeleton.Shape borderRadius={99} shouldAddMargin={false} />
          <View style={styles.names}>
            <Skeleton.Row width={60} height={10} shouldAddMargin={false} />
            <Skeleton.Row width={120} height={10} shouldAddMargin={false} />
          </View>
        </View>
      </View>
      <View style={styles.lines}>
        <Skeleton.Row width="100%" height={12} />
        <Skeleton.Row width="90%" height={12} />
        <Skeleton.Row width={30} height={12} shouldAddMargin={false} />
      </View>
    </>
  );
}

function ImagePost() {
  return (
    <>
      <View style={styles.contentRow}>
        <Skeleton.Shape width="100%" height={350} borderRadius={16} shouldAddMargin={false} />
      </View>
      <ContentRow>
        <HStack spacing={8}>
          <Skeleton.Row width={100} shouldAddMargin={false} />
          <Skeleton.Shape size={16} borderRadius={99} shouldAddMargin={false} />
        </HStack>
      </ContentRow>
    </>
  );
}

function EventPost() {
  return (
    <ContentRow>
      <HStack alignItems="flex-start" spacing={16}>
        <Skeleton.Shape borderRadius={8} shouldAddMargin={false} />
        <VStack flex={1} spacing={8}>
          <Skeleton.Row width={200} height={10} shouldAddMargin={false} />
          <Skeleton.Row width={180} height={10} shouldAddMargin={false} />
          <Skeleton.Row width={60} height={10} shouldAddMargin={false} />
          <HStack justifyContent="space-between" spacing={8}>
            <Skeleton.Row width={120} height={10} shouldAddMargin={false} />
            <Skeleton.Shape width={100} height={34} borderRadius={99} shouldAddMargin={false} />
          </HStack>
        </VStack>
      </HStack>
    </ContentRow>
  );
}

const styles = StyleSheet.create({
  card: { width: '100%', paddingVertical: 8, paddingHorizontal: 20 },
  contentRow: { flexDirection: 'row', paddingVertical: 8, borderRadius: 6 },
  lines: { paddingVertical: 8, overflow: 'hidden' },
  author: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 8 },
  names: { gap: 8 },
  column: { flex: 1, justifyContent: 'space-evenly', overflow: 'hidden' },
});
