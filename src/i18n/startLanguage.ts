import { setDefaultOptions } from 'date-fns/setDefaultOptions';

import { getDeviceLanguage } from '@/device/language/language';

import { getDateFnsLocale } from './dates';
import { setLanguage } from './translate';

/** Texts and dates take the language of the device's first locale. Call it before the first draw. */
export function startLanguage() {
  setLanguage(getDeviceLanguage());
  setDefaultOptions({ locale: getDateFnsLocale() });
}
