import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentProps } from 'react';

import { BarTexts } from '@/components/typography/textGrowth';
import type { AppRoutes } from '@/routes/routes';
import { inBoundary } from '@/screens/shared/inBoundary';

/** Each stack of the signed-in app carries the shared and the linking screens, so all are alike. */
export function createAppStack() {
  const Stack = createNativeStackNavigator<AppRoutes>();
  return {
    ...Stack,
    Navigator: (props: ComponentProps<typeof Stack.Navigator>) => (
      <BarTexts>
        <Stack.Navigator screenLayout={inBoundary} {...props} />
      </BarTexts>
    ),
  };
}

export type AppStack = ReturnType<typeof createAppStack>;
