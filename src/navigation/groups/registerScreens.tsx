import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

import { t, type TextKey } from '@/i18n/translate';
import type { AppRoutes } from '@/routes/routes';

import type { AppStack } from '../createAppStack';
import { getCommonHeaderOptions } from '../getCommonHeaderOptions';

type GetId = (route: { params?: object }) => string;

/** One line for each route. Without a title the header stays empty until the screen sets one. */
export type ScreenTable<Routes> = {
  [Name in keyof Routes]: {
    // Screens take `ScreenProps<Name>`; a table can't express that the stack hands them over.
    // oxlint-disable-next-line typescript/no-explicit-any
    screen: ComponentType<any>;
    title?: TextKey;
    options?: NativeStackNavigationOptions;
    /** Another id opens above the screen in front, instead of taking its place. */
    getId?: GetId;
  };
};

/** Registers the routes of the table on the stack, in the table's order. */
export function registerScreens<Routes>(
  { Screen }: AppStack,
  table: ScreenTable<Routes>,
  /** For all of them. */
  props?: { getId: GetId },
) {
  return (Object.keys(table) as (keyof Routes & keyof AppRoutes)[]).map((name) => {
    const { screen, title, options, getId } = table[name];
    return (
      <Screen
        key={name}
        name={name}
        component={screen}
        getId={getId}
        options={{ ...getCommonHeaderOptions(title ? t(title) : ''), ...options }}
        {...props}
      />
    );
  });
}
