/*
 * Colours the system's surfaces around the app: one setter is Expo's own function, the other is
 * async to give the promise its type asks for.
 */
import { NavigationBar } from 'expo-navigation-bar';
import { setBackgroundColorAsync } from 'expo-system-ui';

import type { SystemAppearance } from './types';

export const setRootBackgroundColor: SystemAppearance['setRootBackgroundColor'] =
  setBackgroundColorAsync;

export const setNavigationBarButtonStyle: SystemAppearance['setNavigationBarButtonStyle'] = async (
  style,
) => NavigationBar.setStyle(style);
