/*
 * Draws embeds through `EmbedRenderer` with a plain view in place of the web view, and checks
 * their size, navigation and link cards. Tests play the page's part by firing its events at that
 * view, then read the frame's style or the mocked functions. The two tables near the top call the
 * size functions directly. The query client is shared, so it is emptied after each test.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useImperativeHandle as mockUseImperativeHandle } from 'react';
import { StyleSheet, View as MockView } from 'react-native';

import { queryClient } from '@/api/query/queryClient';
import { renderWithTheme } from '@/components/theme/renderWithTheme';
import type { WebViewProps } from '@/device/webView/types';

import { EmbedRenderer } from './EmbedRenderer';
import { getEmbedRatio, heightToBeApplied } from './embedSize';
import { fetchLinkPreview } from './fetchLinkPreview';

/**
 * Jest lifts `jest.mock` calls above the imports and lets their factories use outer variables only
 * if the names begin with `mock`.
 */
const mockOpenUrl = jest.fn();
const mockPage = { goBack: jest.fn(), injectJavaScript: jest.fn(), stopLoading: jest.fn() };
jest.mock('@/config/crashReporting/crashReporting');
jest.mock('@/device/keepAwake/keepAwake');
jest.mock('./fetchLinkPreview');
jest.mock('@/data/links/useOpenUrl', () => ({ useOpenUrl: () => ({ openUrl: mockOpenUrl }) }));
jest.mock('@/device/webView/WebView', () => ({
  // All props land on the view, where `fireEvent` finds handlers such as `onMessage` and tests can
  // read the scroll settings. The ref yields `mockPage`, which records injected scripts and
  // `goBack`.
  WebView: ({ ref, ...props }: WebViewProps) => {
    mockUseImperativeHandle(ref, () => mockPage as never);
    return <MockView testID="page" {...(props as object)} />;
  },
}));

const src = 'https://kovalo.example/embed/1';
const draw = (attributes: Record<string, string>) =>
  renderWithTheme(
    <QueryClientProvider client={queryClient}>
      <EmbedRenderer tnode={{ attributes }} />
    </QueryClientProvider>,
  );
/**
 * The frame's style is an array of fixed and computed parts; flattening merges them as React
 * Native would.
 */
const getSize = () => StyleSheet.flatten(screen.getByTestId('embed').props.style);
/**
 * Leaves out the body's heights, since the app reads only the two document values and takes the
 * greater.
 */
const report = (documentHeight: number, documentScrollHeight: number) => {
  const data = JSON.stringify({ type: 'height', values: { documentHeight, documentScrollHeight } });
  fireEvent(screen.getByTestId('page'), 'message', { nativeEvent: { data } });
};

afterEach(() => {
  // A preview that was found never goes stale, so without this a later test with the same address
  // would get it from the cache.
  queryClient.clear();
  jest.clearAllMocks();
});

// Attributes arrive as strings, so a missing value may read 'undefined' or 'null'; the page's
// height then steps in, as in 640 / 200 = 3.2. A height of '0' counts as known: the page's 200 is
// not used and the ratio falls back to 1.
test.each([
  [{ width: '1280', height: '720' }, 200, 16 / 9],
  [{ width: '640', height: 'undefined' }, 200, 3.2],
  [{ width: '640', height: 'null' }, 360, 16 / 9],
  [{ width: 'undefined', height: 'undefined' }, 200, 1],
  [{ width: '640', height: '0' }, 200, 1],
])('a video of %p in a page %p high', (attributes, height, ratio) => {
  expect(getEmbedRatio(attributes, height)).toBeCloseTo(ratio);
});

// Only a feed row with a usable height of its own keeps it; the other two follow the report.
test.each([
  [{ is_in_feed: 'true', embed_provider: 'iframely', height: '400' }, 400],
  [{ is_in_feed: 'true', embed_provider: 'iframely', height: 'undefined' }, 850],
  [{ is_in_feed: 'false', embed_provider: 'iframely', height: '400' }, 850],
])('a page with %p that reports 850 is %p high', (attributes, height) => {
  expect(heightToBeApplied(attributes, 850)).toBe(height);
});

test('a page grows to the height that it reports, whatever else it posts', () => {
  draw({ src, type: 'rich', height: 'undefined' });
  expect(getSize()).toMatchObject({ height: 300 });
  // None of these is a height report with usable values, so the frame must stay at its starting
  // 300.
  for (const data of [
    'undefined',
    '',
    'no JSON',
    'null',
    '{"type":"iframe"}',
    '{"type":"height"}',
  ]) {
    fireEvent(screen.getByTestId('page'), 'message', { nativeEvent: { data } });
  }
  expect(getSize()).toMatchObject({ height: 300 });
  report(300, 850);
  expect(getSize()).toMatchObject({ height: 850 });
});

test('a page that makes itself endless scrolls inside its place', () => {
  draw({ src, type: 'rich', nested_scroll_disabled: 'true' });
  expect(screen.getByTestId('page').props.nestedScrollEnabled).toBe(false);
  // The report is cut to the limit of 3000, which turns nested scrolling on despite the attribute.
  report(300, 5_000_000);
  expect(getSize().height).toBeLessThan(5000);
  expect(screen.getByTestId('page').props.nestedScrollEnabled).toBe(true);

  draw({ src, type: 'video', width: '640', height: '5000000' });
  // At a width of 393 the quotient is the video's height. Taken as given, 640 by 5,000,000 would
  // make it about three million.
  expect(393 / Number(getSize().aspectRatio)).toBeLessThan(5000);
});

test('a video takes the first height that its page reports, not what follows from it', () => {
  draw({ src, type: 'video', width: '640', height: 'undefined' });
  expect(getSize()).toMatchObject({ aspectRatio: 3.2 });
  report(200, 360);
  // Dropped, because the 360 before it has already settled the video's height.
  report(198, 198);
  expect(getSize()).toMatchObject({ aspectRatio: 640 / 360 });
});

test('a video is covered while it loads and opens links of its player outside', () => {
  // There is no `type` here: the provider's address alone, in mixed case, makes this a video, with
  // a ratio of 640 / 320 = 2.
  draw({ src, provider_url: 'https://YouTube.com', width: '640', height: '320' });
  expect(getSize()).toMatchObject({ aspectRatio: 2 });
  expect(screen.getByTestId('page').props).toMatchObject({
    mediaPlaybackRequiresUserAction: true,
    nestedScrollEnabled: false,
    scrollEnabled: false,
  });
  fireEvent(screen.getByTestId('page'), 'loadEnd');
  expect(screen.queryByTestId('embed-skeleton')).toBeNull();

  const url = 'https://www.youtube.com/watch?v=1';
  const navigate = (canGoBack: boolean, address = url) =>
    fireEvent(screen.getByTestId('page'), 'navigationStateChange', {
      url: address,
      canGoBack,
      loading: false,
    });
  // Neither call may open anything: the first has no page to go back to, and the second names the
  // video site only in its query.
  navigate(false);
  navigate(true, 'https://makers.kovalo.example/join?invitation_token=youtube.com');
  expect(mockOpenUrl).not.toHaveBeenCalled();
  navigate(true);
  expect(mockOpenUrl).toHaveBeenCalledWith(url);
  // The link opens outside, and the view returns to the player.
  expect(mockPage.goBack).toHaveBeenCalledTimes(1);
});

// `getFrameAddress` yields nothing usable for these, so the renderer returns null before any web
// view is made.
test.each(['', 'about:blank', 'undefined', 'javascript:alert(1)'])(
  '%p draws nothing',
  (address) => {
    expect(draw({ src: address, type: 'rich' }).toJSON()).toBeNull();
  },
);

const url = 'https://www.magazine.co.uk/wood';

test('a link is named by its site', async () => {
  const preview = { siteName: 'The Patient Hand', favicons: [] };
  jest.mocked(fetchLinkPreview).mockResolvedValueOnce(preview);
  draw({ type: 'link', url, title: 'Green wood', image: 'undefined' });
  // The domain stands in first, and the site's own name replaces it once the mocked preview
  // resolves.
  expect(await screen.findByText('magazine.co.uk')).toBeTruthy();
  expect(await screen.findByText('The Patient Hand')).toBeTruthy();
  fireEvent.press(screen.getByText('Green wood'));
  expect(mockOpenUrl).toHaveBeenCalledWith(url);
});

test('a form is named by its domain, and nobody is asked', async () => {
  draw({ is_typeform: 'true', url });
  // Lets pending effects and promises settle, so that a late request would still be noticed below.
  await act(async () => {});
  expect(screen.getByText('magazine.co.uk')).toBeTruthy();
  expect(fetchLinkPreview).not.toHaveBeenCalled();
});
