import { ToastAndroid } from 'react-native';

import type { ShowSystemToast } from './types';

// The system knows two lengths only, and takes any other number for the short one.
export const showSystemToast: ShowSystemToast = (text) =>
  ToastAndroid.show(text, ToastAndroid.LONG);
