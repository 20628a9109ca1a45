import { english } from './english';
import { portuguese } from './portuguese';

/** The texts of every language that the app speaks, by its code. */
export const languages = { en: english, pt: portuguese };

export type Language = keyof typeof languages;
