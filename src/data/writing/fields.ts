/** What a form changes of a record whose fields others may change, too. */

import type { Draft } from './records';

const read = (fields: object = {}) => new Map<string, unknown>(Object.entries(fields));

/** Keeps what differs from the record: what was left alone follows it. */
export function changeFields(draft: Draft, fields: object, record: object): Draft {
  const stored = read(record);
  const replaced = new Map([...stored, ...read(draft.replaced)]);
  const choices = [...read(fields)].filter(([name, value]) => value !== stored.get(name));
  return {
    ...draft,
    choices: Object.fromEntries(choices),
    replaced: Object.fromEntries(choices.map(([name]) => [name, replaced.get(name)])),
  };
}

/** What others have written since in place of which the member has changed, too. */
export function getClashes({ choices, replaced, outbox }: Draft, record: Record<string, string>) {
  // An earlier try may have arrived after all.
  const isOwn = (name: string, text: string) =>
    [choices, ...outbox.map((sent) => sent.choices)].some((made) => read(made).get(name) === text);
  const [own, former] = [read(choices), read(replaced)];
  return Object.entries(record)
    .filter(([name, text]) => own.has(name) && text !== former.get(name) && !isOwn(name, text))
    .map(([, text]) => text);
}

/** Ends the changes that the record has by now; the others go on from what it has. */
export const followRecord =
  (record: object) =>
  (draft: Draft): Draft => {
    const [stored, former] = [read(record), read(draft.replaced)];
    const isOld = [...read(draft.choices).keys()].some(
      (name) => stored.get(name) !== former.get(name),
    );
    return isOld
      ? changeFields({ ...draft, replaced: undefined }, draft.choices ?? {}, record)
      : draft;
  };
