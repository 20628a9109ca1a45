/*
 * Checks which view Embed chooses and how high it becomes, without a real web view. Plain views
 * with one shared test ID replace the web views, so post can send a page's message to either kind,
 * and heightOf reads the height of the block around it. The last test compares the mended markup
 * as text.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet, View as MockView } from 'react-native';

import { renderWithTheme } from '@/components/theme/renderWithTheme';
import type { ForeignHtmlProps, WebViewMessageEvent } from '@/device/webView/types';

import { Embed } from './Embed';
import { getMarkupDocument } from './embedMarkup';

jest.mock('@/device/keepAwake/keepAwake');
// Jest lifts its mocks above the imports and lets a factory use an outside component only under a
// name that begins with "mock", hence MockView.
jest.mock('@/device/webView/WebView', () => ({
  WebView: (props: object) => <MockView testID="page" {...props} />,
}));
jest.mock('@/device/webView/ForeignHtml', () => ({
  ForeignHtml: ({ onMessage, ...props }: ForeignHtmlProps) => {
    // ForeignHtml gives its host the bare text, the other web view a whole event. Unwrapping the
    // event here lets post treat both alike.
    const hear = ({ nativeEvent }: WebViewMessageEvent) => onMessage?.(nativeEvent.data);
    return <MockView testID="page" {...(props as object)} {...{ onMessage: hear }} />;
  },
}));

const url = 'https://a.example';
const heightOf = (name: string) =>
  StyleSheet.flatten(screen.getByTestId(name).props.style).height as number;
const post = (data: string) =>
  fireEvent(screen.getByTestId('page'), 'message', { nativeEvent: { data } });

test.each([
  [{ url, html: '' }, 'embed-page', 400, [300, 900, 500], [400, 900, 900]],
  [{ url, html: '<i height="400">' }, 'embed-markup', 400, [350, 900], [400, 900]],
  [{ html: '<i height="4em">' }, 'embed-markup', 600, [300, 200, 700], [300, 300, 700]],
])('%j only grows', (embed, name, start, reports, heights) => {
  renderWithTheme(<Embed embed={embed} />);
  expect(heightOf(name)).toBe(start);
  // None of these texts holds a number as its height, so the block must stay as it is.
  for (const text of ['', 'no JSON', 'null', '{"height":"high"}']) post(text);
  expect(heightOf(name)).toBe(start);
  const shown = reports.map((height) => {
    post(JSON.stringify({ height }));
    return heightOf(name);
  });
  expect(shown).toEqual(heights);
});

test.each([{ url }, { html: '<i height="5000000">' }])(
  '%j scrolls inside its place when it makes itself endless',
  (embed) => {
    renderWithTheme(<Embed embed={embed} />);
    post(JSON.stringify({ height: 5_000_000 }));
    expect(heightOf(embed.url ? 'embed-page' : 'embed-markup')).toBeLessThan(5000);
    expect(screen.getByTestId('page').props.nestedScrollEnabled).toBe(true);
  },
);

// A script address and values that are no text must lead to no web view at all.
test.each([undefined, {}, { url: 'javascript:alert(1)' }, { url: 7, html: {} }])(
  '%j draws nothing',
  (embed) => expect(renderWithTheme(<Embed embed={embed} />).toJSON()).toBeNull(),
);

test('markup is mended before it is drawn', () => {
  // Only the first _height is raised; the second keeps its 2.
  const page = getMarkupDocument(
    `<i src="//a"><i src='//b'><i src="//calendly?_height=1&_height=2">`,
  );
  expect(page).toContain(
    `<i src="https://a"><i src='https://b'><i src="https://calendly?_height=1500&_height=2">`,
  );
  // Nothing in this markup calls for the service's script, whereas the attribute in the next one
  // does.
  expect(page).not.toContain('embed.js');
  expect(getMarkupDocument('<a data-iframely-url="x">')).toContain('embed.js');
});
