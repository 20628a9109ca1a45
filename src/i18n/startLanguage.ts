import { setDefaultOptions } from 'date-fns/setDefaultOptions';
import { getLocales } from 'expo-localization';

import { getDateFnsLocale } from './dates';
import { setLanguage } from './translate';

/** Texts and dates take the language of the device's first locale. Call it before the first draw. */
export function startLanguage() {
  setLanguage(getLocales()[0]?.languageCode ?? 'en');
  setDefaultOptions({ locale: getDateFnsLocale() });
}
