/*
 * Draws CustomHtml with the web view replaced by a plain view, so that the tests can read the
 * props it gets and send messages as a page would. say turns an object into the text of a message,
 * and report builds a height message on top of it. The mocks for opening addresses and pushing
 * screens are shared by the tests and cleared after each one.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet, View as MockView } from 'react-native';

import { renderWithTheme } from '@/components/theme/renderWithTheme';
import type { ForeignHtmlProps } from '@/device/webView/types';

import { CustomHtml } from './CustomHtml';

const mockOpenUrl = jest.fn();
const mockPush = jest.fn();
jest.mock('@/config/crashReporting/crashReporting');
jest.mock('@/data/links/useOpenUrl', () => ({ useOpenUrl: () => ({ openUrl: mockOpenUrl }) }));
jest.mock('@/data/session/CommunityMemberContext', () => ({
  useCommunityMemberContext: () => ({ currentCommunityMember: { name: 'Ana' } }),
}));
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ isFocused: () => true, push: mockPush }),
}));
// Passing all props on to a plain view is what lets getPage read html, update and scrollEnabled,
// and lets say fire the message handler.
jest.mock('@/device/webView/ForeignHtml', () => ({
  ForeignHtml: (props: ForeignHtmlProps) => <MockView testID="page" {...(props as object)} />,
}));

const getPage = () => screen.getByTestId('page').props as ForeignHtmlProps;
const getHeight = () => StyleSheet.flatten(screen.getByTestId('custom-html').props.style).height;
const say = (message: object) =>
  fireEvent(screen.getByTestId('page'), 'message', JSON.stringify(message));
/**
 * The other three heights are 1, so a number above 1 comes out as it is, and 0 comes out as 1.
 */
const report = (height: unknown) => {
  const values = { documentHeight: height, documentScrollHeight: 1, bodyHeight: 1 };
  say({ type: 'height', values: { ...values, bodyScrollHeight: 1 } });
};
const draw = (body = '<p>Hello', head = '') =>
  renderWithTheme(<CustomHtml content={{ head, body }} containerHeight={642} />);

afterEach(() => jest.clearAllMocks());

test('a block follows the height of its page, unless the page is a single frame', () => {
  draw();
  expect(getHeight()).toBe(642);
  expect(screen.getByTestId('spinner')).toBeTruthy();
  // Becomes NaN and is no usable height, so the block keeps waiting under its spinner.
  report('high');
  expect(screen.getByTestId('spinner')).toBeTruthy();
  report(800);
  expect(getHeight()).toBe(800);
  expect(screen.queryByTestId('spinner')).toBeNull();
  report(600);
  report(0);
  // The last report wins, even a smaller one: from 800 to 600 and then to max(0, 1, 1, 1) = 1.
  expect(getHeight()).toBe(1);

  say({ type: 'iframe-only', isIframeOnly: true });
  // Ignored: a single frame keeps the 642 of its container.
  report(900);
  expect(getHeight()).toBe(642);
  expect(getPage().scrollEnabled).toBe(true);
});

test('a page knows the member, and leads to other pages', () => {
  draw();
  // The mocked member has a name only; the missing email reaches the page as null.
  expect(getPage().update).toContain('"name":"Ana","email":null');

  const toPage = { type: 'navigate-to-orphaned-screen' };
  const toUrl = { type: 'navigate-to-url' };
  // None of these is a usable id: two have the wrong type, and 0 and the empty string are falsy.
  for (const screenId of [undefined, 0, '', {}]) say({ ...toPage, screenId });
  say({ ...toUrl, url: '' });
  expect(mockPush).not.toHaveBeenCalled();
  expect(mockOpenUrl).not.toHaveBeenCalled();

  say({ ...toPage, screenId: 'about' });
  say({ ...toUrl, url: 'https://a.example' });
  expect(mockPush).toHaveBeenCalledWith('OrphanPage', { orphanScreenId: 'about' });
  expect(mockOpenUrl).toHaveBeenCalledWith('https://a.example');
});

test('another body starts anew, another head does not', async () => {
  const { rerender } = draw();
  report(800);
  const show = (body: string, head: string) =>
    act(async () => rerender(<CustomHtml content={{ head, body }} containerHeight={642} />));
  // The body is the key of the block, so a new head reaches the same block, which keeps its 800.
  await show('<p>Hello', '<title>x</title>');
  expect(getPage().html).toContain('<title>x</title>');
  expect(getHeight()).toBe(800);
  // A new key mounts a new block without a reported height, hence 642 again.
  await show('<p>Bye', '');
  expect(getHeight()).toBe(642);
});
