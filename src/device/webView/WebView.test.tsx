import { act, render } from '@testing-library/react-native';

import { ForeignHtml } from './ForeignHtml';
import type { WebViewProps } from './types';
import { WebView } from './WebView';

let mockPages: WebViewProps[] = [];
const mockInject = jest.fn();
jest.mock('react-native-webview', () => ({
  WebView: (props: WebViewProps) => {
    const { useImperativeHandle, useState } = require('react') as typeof import('react');
    const [index] = useState(() => mockPages.length);
    mockPages[index] = props;
    useImperativeHandle(props.ref, () => ({ injectJavaScript: mockInject, requestFocus() {} }));
    return null;
  },
}));

beforeEach(() => {
  mockPages = [];
});

test('a page that the system has ended loads again', () => {
  render(<WebView source={{ uri: 'https://makers.example/form' }} />);
  act(() => mockPages[0]?.onRenderProcessGone?.({} as never));
  expect(mockPages).toHaveLength(2);
});

test('HTML of others is shown, kept up to date and heard through the page around it', () => {
  const baseUrl = 'https://kovalo.example';
  const onMessage = jest.fn();
  const onLink = jest.fn();
  const page = { html: '<p>Hello', baseUrl, script: 'start()', onMessage, onLink };
  const { rerender } = render(<ForeignHtml {...page} update="as Ana" scrollEnabled={false} />);
  const say = (message: object, url = baseUrl) =>
    mockPages[0]?.onMessage?.({ nativeEvent: { url, data: JSON.stringify(message) } } as never);

  // Both have changed before the page around it was there.
  rerender(<ForeignHtml {...page} update="as Ben" scrollEnabled />);
  mockInject.mockClear();
  say({ type: 'ready' });
  const [[script]] = mockInject.mock.calls as [[string]];
  expect(script).toMatch(/setScroll\(true\).*show\(.*"as Ben"/s);
  rerender(<ForeignHtml {...page} update="as Eva" scrollEnabled />);
  expect(mockInject.mock.lastCall).toEqual(['kovaloPage.update("as Eva");']);

  say({ type: 'text', text: 'said by a frame inside' }, 'https://player.example');
  say({ type: 'text', text: 'said by the document' });
  say({ type: 'link', url: 'https://elsewhere.example/', isTapped: true });
  expect(onMessage.mock.calls).toEqual([['said by the document']]);
  expect(onLink.mock.calls).toEqual([['https://elsewhere.example/', true]]);
});
