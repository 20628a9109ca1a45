import { english } from './english';
import { portuguese } from './portuguese';

type Group = { [name: string]: string | Group };

function flatten(group: Group, prefix = ''): [key: string, text: string][] {
  return Object.entries(group).flatMap(([name, entry]) =>
    typeof entry === 'string' ? [[prefix + name, entry]] : flatten(entry, `${prefix}${name}.`),
  );
}

const englishTexts = new Map(flatten(english));
const portugueseTexts = new Map(flatten(portuguese as Group));

test('the tables hold the same keys, but for the known ones', () => {
  const findMissing = (texts: typeof englishTexts, table: typeof englishTexts) =>
    [...texts.keys()].filter((key) => !table.has(key));
  expect(findMissing(portugueseTexts, englishTexts)).toEqual([
    'chatRoom.leaveChatOptions.assignModerator',
  ]);
  expect(findMissing(englishTexts, portugueseTexts)).toEqual([
    'ordinals.one',
    'ordinals.two',
    'ordinals.three',
    'ordinals.other',
    'home.noCourses',
    'createLive.communityAccessDescription.public_stream',
    'course.lesson.lessonXofYCustomLabel',
  ]);
});

/** What a translation may not change: the named values and the blanks around a text. */
function fixedParts(text: string) {
  const [start] = /^ ?/.exec(text)!;
  const [end] = / ?$/.exec(text)!;
  return [start, new Set(text.match(/\{\{?\w+\}?\}/g)), end];
}

test('translations keep the named values and the outer blanks', () => {
  for (const [key, text] of portugueseTexts) {
    // Portuguese says "live" for every type of live, and has one text more than English.
    if (key === 'createLive.descriptionPlaceholder' || !englishTexts.has(key)) continue;
    expect([key, ...fixedParts(text)]).toEqual([key, ...fixedParts(englishTexts.get(key)!)]);
  }
});
