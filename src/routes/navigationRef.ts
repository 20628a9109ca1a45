import { createNavigationContainerRef } from '@react-navigation/native';

import type { AppRoutes } from './routes';

/** The navigation container, for code outside every screen; its requests start at the focused one. */
export const navigationRef = createNavigationContainerRef<AppRoutes>();
