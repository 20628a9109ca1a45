import type { english } from './english';

type PluralForms = { one: string; other: string };

/** Dotted paths to every text, and to every plural group, which a lookup with a count resolves. */
type KeysOf<Group> = {
  [Name in keyof Group & string]: Group[Name] extends string
    ? Name
    : (Group[Name] extends PluralForms ? Name : never) | `${Name}.${KeysOf<Group[Name]>}`;
}[keyof Group & string];

export type TextKey = KeysOf<typeof english>;

/** What a translation may hold: known keys only. What it lacks is shown in English. */
export type Translation<Group> = {
  [Name in keyof Group]?: Group[Name] extends string ? string : Translation<Group[Name]>;
};
