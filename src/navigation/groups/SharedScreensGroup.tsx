import type { AppStack } from '../createAppStack';
import { registerScreens } from './registerScreens';
import { sharedScreens } from './sharedScreens';

/** Gives a stack the screens that can be opened from anywhere. */
export const SharedScreensGroup = (Stack: AppStack) => registerScreens(Stack, sharedScreens);
