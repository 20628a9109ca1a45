/*
 * Renders rich text inside the theme, navigation, route and action sheet contexts, then checks
 * what shows and what taps do. The draw helper puts those contexts around an element, and
 * drawLegacy uses it for legacy HTML with its attachments. The navigation object, the ask function
 * and the mocked openUrl are shared by the tests, so one that counts calls must not inherit any
 * from an earlier one.
 */
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import * as Clipboard from 'expo-clipboard';
import type { ReactElement } from 'react';

import { AskContext } from '@/components/sheets/useCustomActionSheet';
import { lightTheme as theme } from '@/components/theme/theme';
import { ThemeProvider } from '@/components/theme/useTheme';
import { scale } from '@/components/typography/scale';
import type { TrixAttachment } from '@/data/richText/records';

import { FileBlockRenderer } from './FileBlockRenderer';
import { ImageRenderer } from './ImageRenderer';
import { LegacyPostBody } from './LegacyBody';
import { MessageBody } from './MessageBody';
import { renderHtml } from './renderHtml';
import { ScreenNameContext } from './screenName';
import { TipTapBody } from './TipTapBody';

jest.mock('@/richText/view/polls/Poll', () => ({ Poll: () => null }));
/**
 * Jest moves jest.mock calls above the imports and lets their factories use outer variables only
 * when the name starts with "mock". The hook below reads this one when it is called, by which time
 * it has its value.
 */
const mockOpenUrl = jest.fn();
jest.mock('@/data/links/useOpenUrl', () => ({ useOpenUrl: () => ({ openUrl: mockOpenUrl }) }));
jest.mock('@/device/toast/toast', () => ({ showSystemToast: jest.fn() }));

const navigation = { navigate: jest.fn(), push: jest.fn() };
/**
 * Takes the place of the sheet opener, so a test can read the options and the callback from its
 * last call.
 */
const ask = jest.fn();

/**
 * The default route is one on which pictures take taps.
 */
const draw = (element: ReactElement, routeName = 'PostDetailsScreen') =>
  render(
    <ThemeProvider theme={theme}>
      <NavigationContext value={navigation as never}>
        <NavigationRouteContext value={{ key: '1', name: routeName, params: undefined }}>
          <AskContext value={ask}>{element}</AskContext>
        </NavigationRouteContext>
      </NavigationContext>
    </ThemeProvider>,
  );

const drawLegacy = (html: string, ...attachments_array: TrixAttachment[]) =>
  draw(<LegacyPostBody body={{ html, attachments_array }} />);

test('a tapped link asks what to do with it', () => {
  const copy = jest.spyOn(Clipboard, 'setStringAsync').mockResolvedValue(true);
  draw(<MessageBody body={undefined} text="see kovalo.org/a?b=1&c=2" />);
  fireEvent.press(screen.getByText('kovalo.org/a?b=1&c=2'));

  // The callback is split off so that the rest can be compared exactly and each choice played by
  // its index.
  const [{ onSelect, ...sheet }] = ask.mock.lastCall;
  expect(sheet).toEqual({ options: ['Open link', 'Copy link', 'Cancel'], cancelButtonIndex: 2 });
  // Index 2 is Cancel, and undefined is a sheet closed without a choice. Both must come before
  // index 0, since the check that nothing was opened would fail after it.
  onSelect(2);
  onSelect(undefined);
  expect(mockOpenUrl).not.toHaveBeenCalled();
  onSelect(0);
  // The typed text had no scheme, so https is added. The ampersand is a plain one again, although
  // the text was escaped on its way into HTML.
  expect(mockOpenUrl).toHaveBeenCalledWith('https://kovalo.org/a?b=1&c=2');
  onSelect(1);
  expect(copy).toHaveBeenCalledWith('https://kovalo.org/a?b=1&c=2');
});

const mia = { type: 'mention', attrs: { sgid: 'mia' } };
/**
 * The mention node holds only an sgid; the name and the profile address are found in the map under
 * that same key.
 */
const bodyOfMia = {
  sgids_to_object_map: { mia: { name: 'Mia', public_profile_url: 'https://kovalo.org/u/7' } },
  body: { type: 'doc' as const, content: [{ type: 'paragraph', content: [mia] }] },
};

test('a mention opens the member', () => {
  draw(<TipTapBody body={bodyOfMia} />);
  fireEvent.press(screen.getByText('Mia'));
  // The member's id is the last part of the profile address, so /u/7 gives the text "7", not a
  // number.
  expect(navigation.push).toHaveBeenCalledWith('MemberScreen', { memberId: '7' });
});

// In the second row the route is PostLinking, but useScreenName prefers the name from the context,
// so the picture acts as it does on PostDetailsScreen.
test.each([
  ['PostDetailsScreen', undefined, true],
  ['PostLinking', 'PostDetailsScreen', true],
  ['Home', undefined, false],
])('a picture on %s, which draws %s, takes taps: %s', (routeName, embeddedScreen, isTappable) => {
  const attributes = { src: 'https://kovalo.org/a/b.png', width: '4', height: '3' };
  draw(
    <ScreenNameContext value={embeddedScreen}>
      <ImageRenderer tnode={{ attributes }} />
    </ScreenNameContext>,
    routeName,
  );
  // The query gives null where getByRole would throw, so the same test can cover the row without a
  // button.
  const picture = screen.queryByRole('button');
  expect(Boolean(picture)).toBe(isTappable);
  if (picture) fireEvent.press(picture);
  expect(navigation.navigate.mock.calls.length > 0).toBe(isTappable);
  // Without this the Home row would count the taps of the rows before it.
  navigation.navigate.mockClear();
});

test('a name in a title is as large as the title', () => {
  const heading = { type: 'heading', attrs: { level: 1 }, content: [mia] };
  draw(<TipTapBody body={{ ...bodyOfMia, body: { type: 'doc', content: [heading] } }} />);
  // A level 1 heading has size 24 and line height 24 + 4 = 28, both scaled, and the mention inside
  // it must take over both.
  expect(screen.getByText('Mia')).toHaveStyle({ fontSize: scale(24), lineHeight: scale(28) });
});

// The label's colour depends on the button's: inverted on the dark one, the ordinary primary label
// on white.
test.each([
  ['#2f6f73', theme.invertedLabels.primary],
  ['#ffffff', theme.labels.primary],
])('a call to action on %s can be read', (color, labelColor) => {
  const cta = { type: 'cta', attrs: { url: 'https://kovalo.org', label: 'Join', color } };
  draw(<TipTapBody body={{ body: { type: 'doc', content: [cta] } }} />);
  expect(screen.getByText('Join')).toHaveStyle({ color: labelColor });
});

test('a file of unknown size shows its type', () => {
  const attributes = { url: '/a', filename: 'a.pdf', content_type: 'application/pdf' };
  draw(<FileBlockRenderer tnode={{ attributes }} />);
  // getByText throws when nothing matches, so the bare call is the check.
  screen.getByText('PDF');
});

describe('legacy markup', () => {
  test('an attachment does not swallow what follows it', () => {
    drawLegacy('{trix-attachment-1}after', { type: 'poll', sgid: 'p' });
    screen.getByText('after');
  });

  test('a marked word stays', () => {
    drawLegacy('a <mark>word</mark>');
    screen.getByText('word');
  });

  test('hostile markup shows nothing of itself', () => {
    // The unclosed divs nest the last word 5000 levels deep. That word is left out, while "plain",
    // which stands before them, still shows.
    drawLegacy(
      '<script>script</script><style>style</style><img src="x" onerror="y">plain' +
        `<action-text-attachment>hidden</action-text-attachment>${'<div>'.repeat(5000)}deep`,
    );
    screen.getByText('plain');
    expect(screen.queryByText(/script|style|hidden|deep/)).toBeNull();
  });
});

// The first row collapses and trims white space, joins a word split by a mark and decodes an
// entity. The second keeps a tag that is no mark as typed, and the third drops a tag cut in half
// but keeps the dots.
test.each([
  [' Glazing\n\n<strong>bow</strong>ls &amp; cups', 'Glazing bowls & cups'],
  ['<mark>Tom</mark> <iframe src="x"></iframe>', 'Tom <iframe src="x"></iframe>'],
  ['A title that was cut <stro...', 'A title that was cut ...'],
])('a search result: %s', (html, text) => {
  draw(renderHtml({ html, theme }));
  screen.getByText(text);
});
