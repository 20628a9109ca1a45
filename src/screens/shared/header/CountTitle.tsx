/*
 * Stacks a title above its count, centred in a header, and offers a skeleton of the same build.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Skeleton } from '@/components/skeleton/Skeleton';
import { VStack } from '@/components/stacks/VStack';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';

import { useTitleWidth } from './useTitleWidth';

/** The header title of a list of members: what was counted, and the count beneath. */
export function CountTitle({ children, count }: { children: ReactNode; count: string }) {
  const { labels } = useTheme();
  // Set on the outer View, the limit binds the title and the count alike.
  const maxWidth = useTitleWidth();
  return (
    <View style={{ maxWidth }}>
      <VStack alignItems="center" spacing={4}>
        {children}
        <Display type="footnote-medium" color={labels.tertiary}>
          {count}
        </Display>
      </VStack>
    </View>
  );
}

/**
 * Alignment and spacing repeat those of CountTitle, so that little moves when one replaces the
 * other. By the sizes given here it is 24 + 4 + 13 = 41 high.
 */
export const CountTitleSkeleton = () => (
  <VStack alignItems="center" spacing={4}>
    <Skeleton.Shape size={24} borderRadius={12} shouldAddMargin={false} />
    <Skeleton.Row width={72} height={13} shouldAddMargin={false} />
  </VStack>
);
