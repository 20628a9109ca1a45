import { Alert } from 'react-native';

import type { ShowAlert } from './types';

/** The system shows one alert: the next takes the place of the one in view. */
export const showAlert: ShowAlert = (title, message, buttons) =>
  Alert.alert(title, message, buttons);
