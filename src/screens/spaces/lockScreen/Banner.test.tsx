import { useNavigation } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';

import { renderWithTheme } from '@/components/theme/renderWithTheme';
import { useBrandedApp } from '@/data/session/useBrandedApp';

import { Banner } from './Banner';

jest.mock('@react-navigation/native', () => ({ useNavigation: jest.fn() }));
jest.mock('@/data/session/useBrandedApp', () => ({ useBrandedApp: jest.fn() }));
const mockOpenUrl = jest.fn();
jest.mock('@/data/links/useOpenUrl', () => ({ useOpenUrl: () => ({ openUrl: mockOpenUrl }) }));

const block = { heading: 'Studio', description: 'A quiet room', button_label: 'Enter' };

test.each([
  ['https://makers.kovalo.example/checkout/a?b=/live/', 'PaywallScreen', 'PaywallScreen'],
  ['https://elsewhere.org/live/tonight', 'LiveStreamWebViewScreen', 'LiveStreamWebViewScreen'],
  ['https://makers.kovalo.example/c/news', 'a link', 'a link'],
  ['https://elsewhere.org/tour', 'a link', 'CTAWebviewScreen'],
])('the button to %s opens as %s, in a branded build as %s', (url, ...expected) => {
  const opened = [false, true].map((isBrandedApp) => {
    const navigate = jest.fn();
    mockOpenUrl.mockClear();
    jest.mocked(useNavigation).mockReturnValue({ navigate });
    jest.mocked(useBrandedApp).mockReturnValue({ isBrandedApp } as never);
    const { unmount } = renderWithTheme(<Banner block={{ ...block, button_link: url }} />);
    fireEvent.press(screen.getByRole('button', { name: 'Enter' }));
    unmount();
    return mockOpenUrl.mock.calls.length > 0 ? 'a link' : navigate.mock.calls[0]?.[0];
  });
  expect(opened).toEqual(expected);
});

test('a button needs a text and a link', () => {
  jest.mocked(useBrandedApp).mockReturnValue({ isBrandedApp: false } as never);
  renderWithTheme(<Banner block={{ ...block, button_link: '' }} />);
  renderWithTheme(<Banner block={{ ...block, button_label: null, button_link: 'https://a.b' }} />);
  expect(screen.queryByRole('button')).toBeNull();
});
