import type { ReactNode } from 'react';
import { useTheme } from 'styled-components/native';

import { VStack } from '@/components/stacks/VStack';
import { Display } from '@/components/typography/Display';

/** The header title of a list of members: what was counted, and the count beneath. */
export function CountTitle({ children, count }: { children: ReactNode; count: string }) {
  const { labels } = useTheme();
  return (
    <VStack alignItems="center" spacing={4}>
      {children}
      <Display type="footnote-medium" color={labels.tertiary}>
        {count}
      </Display>
    </VStack>
  );
}
