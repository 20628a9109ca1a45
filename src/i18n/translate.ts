import { type Language, languages } from './texts/languages';
import type { TextKey } from './texts/types';

export type { TextKey };
export type TextValues = Record<string, string | number>;

type Texts = { [name: string]: string | Texts | undefined };

let language: Language = 'en';

/** English stands in for languages that the app doesn't speak. */
export function setLanguage(code: string) {
  language = Object.hasOwn(languages, code) ? (code as Language) : 'en';
}

export const getLanguage = () => language;

const PLACEHOLDER = /\{\{(\w+)\}\}|%\{(\w+)\}/g;

/**
 * The text of a key in the app's language, its placeholders filled from `values`; a `count` among
 * them also picks "one" or "other" of a plural group. A key that is known only at run time, such
 * as one that ends in a name from the server, brings the text to show when no table holds it.
 */
export function t(key: TextKey, values?: TextValues): string;
export function t(key: string, values: TextValues | undefined, defaultText: string): string;
export function t(key: string, values: TextValues = {}, defaultText = key) {
  const text =
    findText(languages[language], key, values.count) ??
    findText(languages.en, key, values.count) ??
    defaultText;
  return text.replace(PLACEHOLDER, (_, name, percentName) =>
    String(values[name ?? percentName] ?? ''),
  );
}

function findText(table: Texts, key: string, count: TextValues[string] | undefined) {
  let entry: Texts[string] = table;
  for (const name of key.split('.')) entry = typeof entry === 'object' ? entry[name] : undefined;
  if (typeof entry === 'object' && count !== undefined)
    entry = entry[count === 1 ? 'one' : 'other'];
  return typeof entry === 'string' ? entry : undefined;
}
