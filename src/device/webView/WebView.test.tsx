import { act, render } from '@testing-library/react-native';

import { openInBrowser } from '../linkOpener/linkOpener';
import type { WebViewProps } from './types';
import { WebView } from './WebView';

let mockPages: WebViewProps[] = [];
jest.mock('react-native-webview', () => ({
  WebView: (props: WebViewProps) => {
    const { useState } = require('react') as typeof import('react');
    useState(() => mockPages.push(props));
    return null;
  },
}));
jest.mock('expo-crypto', () => ({ randomUUID: () => 'known to the first script' }));
jest.mock('../linkOpener/linkOpener', () => ({ openInBrowser: jest.fn(async () => {}) }));

beforeEach(() => {
  mockPages = [];
});

test('a page that the system has ended loads again', () => {
  render(<WebView source={{ uri: 'https://makers.example/form' }} />);
  act(() => mockPages[0]?.onRenderProcessGone?.({} as never));
  expect(mockPages).toHaveLength(2);
});

test('HTML of others is heard through the page around it, and opens what the member taps', () => {
  const baseUrl = 'https://kovalo.example';
  const onMessage = jest.fn();
  const onShouldStartLoadWithRequest = jest.fn(() => true);
  const source = { html: '<p>Hello', baseUrl };
  render(<WebView isForeign {...{ source, onMessage, onShouldStartLoadWithRequest }} />);
  const [host] = mockPages;
  const say = (message: object, url = baseUrl) =>
    host?.onMessage?.({ nativeEvent: { url, data: JSON.stringify(message) } } as never);

  say({ isOwn: true, text: 'said by a frame inside' }, 'https://player.example');
  expect(onMessage).not.toHaveBeenCalled();
  say({ isOwn: true, text: 'said by the document' });
  say({ isOwn: false, text: 'said by where it led' });
  expect(onMessage.mock.calls.map(([{ nativeEvent }]) => nativeEvent)).toEqual([
    { url: baseUrl, data: 'said by the document' },
    { url: 'about:blank', data: 'said by where it led' },
  ]);

  const link = 'https://elsewhere.example/';
  say({ isOwn: true, link, tap: 'guessed' });
  say({ isOwn: true, link, tap: 'known to the first script' });
  expect(onShouldStartLoadWithRequest.mock.calls).toEqual([
    [expect.objectContaining({ url: link, navigationType: 'other' })],
    [expect.objectContaining({ url: link, navigationType: 'click' })],
  ]);
  expect(openInBrowser).toHaveBeenCalledWith(link);
});
