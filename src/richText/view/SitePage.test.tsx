import { act, fireEvent, screen } from '@testing-library/react-native';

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
