/*
 * Pins down the small functions that turn names, colours, counts and addresses into what avatars
 * show. Each table row is one case, with the expected result last. Values cast with "as never" get
 * past the type check, to show what happens when data isn't the text it is declared to be.
 */
import { darkTheme, lightTheme, type Theme } from '../theme/theme';
import { convertNameToInitials } from './convertNameToInitials';
import { getFacePileLabel } from './getFacePileLabel';
import { getTextColorBasedOnBackground } from './getTextColorBasedOnBackground';
import { getUserIdFromPublicProfileUrl } from './getUserIdFromPublicProfileUrl';
import { stringToHslColor } from './stringToHslColor';

// Only ASCII counts as a word character, so 'Été' yields just the word 't' and 'Été Club' gives
// TC. 'Łéé' has no such character and gives an empty text, while a missing or empty name gives U.
test.each([
  ['ana maria de souza', 'AS'],
  ['guest', 'G'],
  ['jean-luc', 'JL'],
  ['Été Club', 'TC'],
  ['Łéé', ''],
  ['', 'U'],
  [undefined, 'U'],
])('the initials of %p are %p', (name, initials) => {
  expect(convertNameToInitials(name)).toBe(initials);
});

// A value that isn't text gets the same colour as the empty text. The pattern fixes hue and
// saturation, but lets the lightness lie between 30 and 43.
test.each([
  ['abc', 'hsl(234, 66%, 45%)'],
  // Past 32 bits, with a negative remainder; white isn't readable on the first candidate.
  ['Community Admin', expect.stringMatching(/^hsl\(24, 66%, (3\d|4[0-3])%\)$/)],
  ['', 'hsl(229, 84%, 63%)'],
  [2026 as never, 'hsl(229, 84%, 63%)'],
])('the colour of %p', (text, color) => {
  expect(stringToHslColor(text)).toEqual(color);
});

/**
 * The button label gets a colour of its own, so that a result taken from it can't be confused with
 * the primary labels.
 */
const branded: Theme = { ...lightTheme, labels: { ...lightTheme.labels, button: '#abcdef' } };

// After the theme come the background, isDark and shouldSkip. With shouldSkip true the button
// label is passed over, as the last two rows show.
test.each([
  ['dark on light', lightTheme, '#ffffff', false, true, lightTheme.labels.primary],
  ['light on dark', lightTheme, '#000000', false, true, lightTheme.invertedLabels.primary],
  ['dark on light in dark', darkTheme, '#ffffff', true, true, darkTheme.invertedLabels.primary],
  ['light on dark in dark', darkTheme, '#000000', true, true, darkTheme.labels.primary],
  ['no surface', lightTheme, 'transparent', false, true, lightTheme.labels.primary],
  ['no colour', darkTheme, 'nonsense', true, true, darkTheme.labels.primary],
  ['branded', branded, '#000000', false, false, '#abcdef'],
  ['branded but skipped', branded, '#ffffff', false, true, lightTheme.labels.primary],
])('text colour: %s', (_name, theme, background, isDark, shouldSkip, expected) => {
  expect(getTextColorBasedOnBackground(theme, background, isDark, shouldSkip)).toBe(expected);
});

// The value 2026 or {} becomes an empty first name, which leaves two spaces in a row.
test.each([[2026], [{}]])('%j for a name leaves the others in the label', (name) => {
  const members = [{ name: name as never }, { name: 'Guest Two' }];
  const options = { totalCount: 2, showLabel: true, shouldShowPlusSign: false };
  expect(getFacePileLabel({ members, ...options })).toBe('Liked by  and Guest');
});

const members = [{ name: 'Host One' }, { name: 'Guest Two' }, { name: 'Guest Three' }];

// Of 10 likes, the text names one member and counts 9 others, whereas the plus sign follows three
// faces and counts 7. A total of 3 isn't beyond the faces, so the plus sign gives way to the text,
// or to nothing without showLabel.
test.each([
  [1, 1, {}, 'Liked by Host'],
  [2, 5, {}, 'Liked by Host and Guest'],
  [3, 10, {}, 'Liked by Host and 9 others'],
  [3, 10, { shouldShowPlusSign: true, showLabel: false }, '+ 7'],
  [3, 3, { shouldShowPlusSign: true }, 'Liked by Host and 2 others'],
  [3, 3, { shouldShowPlusSign: true, showLabel: false }, undefined],
])('face pile of %i members, %i in all, %j', (shown, totalCount, options, label) => {
  const values = { showLabel: true, shouldShowPlusSign: false, ...options };
  expect(getFacePileLabel({ members: members.slice(0, shown), totalCount, ...values })).toBe(label);
});

test.each([
  ['https://makers.example/u/42', '42'],
  ['https://makers.example/u/', ''],
  [null, ''],
])('the user id of %p is %p', (url, id) => {
  expect(getUserIdFromPublicProfileUrl(url)).toBe(id);
});
