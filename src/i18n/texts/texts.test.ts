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
  expect(englishTexts.size).toBe(795);
  expect(portugueseTexts.size).toBe(789);
  expect([...englishTexts.keys()].filter((key) => !portugueseTexts.has(key)).sort()).toEqual([
    'course.lesson.lessonXofYCustomLabel',
    'createLive.communityAccessDescription.public_stream',
    'home.noCourses',
    'ordinals.one',
    'ordinals.other',
    'ordinals.three',
    'ordinals.two',
  ]);
});

test('a translation keeps the named values and the outer blanks of its text', () => {
  const shape = (text: string) => ({
    values: (text.match(/\{\{?\w+\}?\}/g) ?? []).sort(),
    blanks: [text.startsWith(' '), text.endsWith(' ')],
  });
  const differing = [...portugueseTexts].filter(([key, text]) => {
    const original = englishTexts.get(key);
    return (
      original !== undefined && JSON.stringify(shape(text)) !== JSON.stringify(shape(original))
    );
  });
  // Portuguese has "live" for every type of live here.
  expect(differing.map(([key]) => key)).toEqual(['createLive.descriptionPlaceholder']);
});
