import type { ReactNode } from 'react';

import { createAppStack } from '../createAppStack';
import { LinkingScreensGroup } from '../groups/LinkingScreensGroup';
import { SharedScreensGroup } from '../groups/SharedScreensGroup';
import { useStackOptions } from '../useStackOptions';

export const Stack = createAppStack();

/** A tab: its first screen, and above it all that can be opened from anywhere. */
export const TabStack = ({ children }: { children: ReactNode }) => (
  <Stack.Navigator screenOptions={{ ...useStackOptions(), headerTitleAlign: 'center' }}>
    {children}
    {SharedScreensGroup(Stack)}
    {LinkingScreensGroup(Stack)}
  </Stack.Navigator>
);
