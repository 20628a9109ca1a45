/*
 * Falls back to "en" also when the first locale has no language code.
 */
import { getLocales } from 'expo-localization';

import type { GetDeviceLanguage } from './types';

export const getDeviceLanguage: GetDeviceLanguage = () => getLocales()[0]?.languageCode ?? 'en';
