import { createInstance } from 'i18next';

import { english } from './texts/english';
import { portuguese } from './texts/portuguese';
import type { TextKey } from './texts/types';

export type { TextKey };
export type TextValues = Record<string, string | number>;

const texts = createInstance({
  lng: 'en',
  fallbackLng: 'en',
  initAsync: false,
  nsSeparator: false,
  resources: { en: { translation: english }, pt: { translation: portuguese } },
});
texts.init();

/** Languages without a table show English. */
export function setLanguage(languageCode: string) {
  void texts.changeLanguage(languageCode);
}

export function getLanguage() {
  return texts.language;
}

const PLACEHOLDER = /\{\{(\w+)\}\}|%\{(\w+)\}/g;

/**
 * The text of a key in the app's language, its placeholders filled from `values`; a `count` among
 * them also picks "one" or "other" of a plural group. A key that is known only at run time, such
 * as one that ends in a name from the server, brings the text to show when no table holds it.
 */
export function t(key: TextKey, values?: TextValues): string;
export function t(key: string, values: TextValues | undefined, defaultText: string): string;
export function t(key: string, values: TextValues = {}, defaultText = key) {
  // The library's own plural rules would count 0 as one in Portuguese, its placeholders know only
  // the double braces.
  const keys = 'count' in values ? [`${key}.${values.count === 1 ? 'one' : 'other'}`, key] : key;
  const text = texts.t(keys, { defaultValue: defaultText, skipInterpolation: true });
  return text.replace(PLACEHOLDER, (_, name, percentName) =>
    String(values[name ?? percentName] ?? ''),
  );
}
