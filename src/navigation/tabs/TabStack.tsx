import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';

import { createAppStack } from '../createAppStack';
import { LinkingScreensGroup } from '../groups/LinkingScreensGroup';
import { SharedScreensGroup } from '../groups/SharedScreensGroup';
import { useStackOptions } from '../useStackOptions';

export const Stack = createAppStack();

type TabStackProps = { screenOptions?: NativeStackNavigationOptions; children: ReactNode };

/** A tab: its first screen, and above it all that can be opened from anywhere. */
export const TabStack = ({ screenOptions, children }: TabStackProps) => (
  <Stack.Navigator
    screenOptions={{ ...useStackOptions(), headerTitleAlign: 'center', ...screenOptions }}
  >
    {children}
    {SharedScreensGroup(Stack)}
    {LinkingScreensGroup(Stack)}
  </Stack.Navigator>
);
