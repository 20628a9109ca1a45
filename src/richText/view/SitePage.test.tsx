import { act, fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import {
  createOnShouldStartLoadWithRequest,
  defaultOriginWhitelist,
} from 'react-native-webview/lib/WebViewShared';

import { renderWithTheme } from '@/components/theme/renderWithTheme';
import type { WebViewProps } from '@/device/webView/types';

import { SitePage } from './SitePage';

let mockPage: WebViewProps = {};
jest.mock('@/device/webView/WebView', () => ({
  WebView: (props: WebViewProps) => {
    mockPage = props;
    return null;
  },
}));

test('a page that did not come offers another try; a site itself speaks of missing ones', () => {
  renderWithTheme(<SitePage source={{ uri: 'https://example.com' }} />);
  const answer = (statusCode: number) =>
    act(() => mockPage.onHttpError?.({ nativeEvent: { statusCode } } as never));
  answer(404);
  expect(screen.queryByLabelText('Try again')).toBeNull();
  answer(503);
  fireEvent.press(screen.getByLabelText('Try again'));
  expect(screen.queryByLabelText('Try again')).toBeNull();
  act(() => mockPage.onError?.({} as never));
  expect(screen.getByLabelText('Try again')).toBeVisible();
});

test('a page of others leads to web pages, and opens no app', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  renderWithTheme(<SitePage source={{ uri: 'https://example.com' }} />);
  const load = jest.fn();
  const { originWhitelist = defaultOriginWhitelist, onShouldStartLoadWithRequest } = mockPage;
  const lead = createOnShouldStartLoadWithRequest(
    load,
    originWhitelist,
    onShouldStartLoadWithRequest,
  );
  const urls = ['https://example.com/next', 'kovalo://join?invitation_token=x'];
  for (const url of urls) lead({ nativeEvent: { url, lockIdentifier: 1 } } as never);
  await act(async () => {});
  expect(load.mock.calls.map(([isLoaded]) => isLoaded)).toEqual([true, false]);
  expect(openURL).not.toHaveBeenCalled();
});
