/*
 * Draws the steps towards a live as a stack of their own, from the `liveScreens` table. The tint
 * comes after the shared options, so it wins over theirs.
 */
import { useTheme } from '@/components/theme/useTheme';

import { createAppStack } from '../createAppStack';
import { registerScreens } from '../groups/registerScreens';
import { useStackOptions } from '../useStackOptions';
import { liveScreens } from './liveScreens';

const Stack = createAppStack();

/** Leads into a live of one's own. */
export function CreateContentModalNavigator() {
  const { labels } = useTheme();
  return (
    <Stack.Navigator screenOptions={{ ...useStackOptions(), headerTintColor: labels.primary }}>
      {registerScreens(Stack, liveScreens)}
    </Stack.Navigator>
  );
}
