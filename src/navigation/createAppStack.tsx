import type { NavigationAction, Router, StackNavigationState } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentProps } from 'react';

import { BarTexts } from '@/components/typography/textGrowth';
import type { AppRoutes } from '@/routes/routes';

import { inItsCommunity } from './groups/InCommunity';

type StackRouter<Action extends NavigationAction> = Router<StackNavigationState<AppRoutes>, Action>;

/** Without a target these act on the screen in front, whichever one asks. */
const OWN_WAYS_OUT = ['GO_BACK', 'POP', 'REPLACE'];

/** What a covered screen asks for must not surprise the member, who looks at another one. */
const fromCoveredScreens = <Action extends NavigationAction>(
  original: StackRouter<Action>,
): Partial<StackRouter<Action>> => ({
  getStateForAction(state, action, options) {
    const source = state.routes.findIndex(({ key }) => key === action.source);
    const isCovered = source !== -1 && source < state.index;
    // A screen still takes taps while another one opens above it: the second tap of a double tap
    // would open the same once more.
    if (isCovered && action.type === 'PUSH') return state;
    // It may have waited for an answer: then it leaves by itself, and the one in front stays.
    const isLeaving = isCovered && OWN_WAYS_OUT.includes(action.type);
    const own = isLeaving ? { ...action, target: state.key } : action;
    return original.getStateForAction(state, own, options);
  },
});

/** Each stack of the signed-in app carries the shared and the linking screens, so all are alike. */
export function createAppStack() {
  const Stack = createNativeStackNavigator<AppRoutes>();
  return {
    ...Stack,
    Navigator: (props: ComponentProps<typeof Stack.Navigator>) => (
      <BarTexts>
        <Stack.Navigator
          screenLayout={inItsCommunity}
          UNSTABLE_router={fromCoveredScreens}
          {...props}
        />
      </BarTexts>
    ),
  };
}

export type AppStack = ReturnType<typeof createAppStack>;
