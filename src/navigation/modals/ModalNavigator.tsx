/*
 * Draws the `modalScreens` table as a stack whose header has one closing button for all screens. A
 * screen's own `headerRight` in the table replaces that button.
 */
import { useTheme } from '@/components/theme/useTheme';
import type { ScreenProps } from '@/routes/routes';
import { renderHeaderRightModal } from '@/screens/shared/header/headerButtons';

import { createAppStack } from '../createAppStack';
import { registerScreens } from '../groups/registerScreens';
import { useStackOptions } from '../useStackOptions';
import { modalScreens } from './modalScreens';

/**
 * Made once, outside the component: a stack created while rendering would be a new component type
 * each time, and its open screens would be lost.
 */
const Stack = createAppStack();

/** A stack above the whole app, which "Done" closes from wherever one is in it. */
export function ModalNavigator({
  navigation,
}: ScreenProps<'ModalNavigator' | 'FullScreenModalNavigator'>) {
  const theme = useTheme();
  return (
    <Stack.Navigator
      id="ModalNavigator"
      screenOptions={{
        ...useStackOptions(),
        headerTintColor: theme.labels.primary,
        // This `navigation` belongs to the navigator around the stack, so the button acts on the
        // modal as a whole and not on the screen in front.
        headerRight: () => renderHeaderRightModal(navigation, theme),
      }}
    >
      {registerScreens(Stack, modalScreens)}
    </Stack.Navigator>
  );
}
