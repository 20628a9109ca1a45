import { createNativeStackNavigator } from '@react-navigation/native-stack';

import type { AppRoutes } from '@/routes/routes';

/** Each stack of the signed-in app carries the shared and the linking screens, so all are alike. */
export const createAppStack = () => createNativeStackNavigator<AppRoutes>();

export type AppStack = ReturnType<typeof createAppStack>;
