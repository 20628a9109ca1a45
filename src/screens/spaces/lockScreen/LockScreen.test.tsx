import { screen } from '@testing-library/react-native';

import { renderWithTheme } from '@/components/theme/renderWithTheme';
import type { LockScreenBlock } from '@/data/spaces/lockScreenRecords';

import { LockScreen } from './LockScreen';

jest.mock('@react-navigation/native', () => ({ useNavigation: jest.fn() }));
jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ bottom: 0 }) }));
jest.mock('@/data/session/CommunityContext', () => ({ useCommunityContext: () => ({}) }));
jest.mock('@/data/purchases/useIAP', () => ({ useIAP: () => ({}) }));
jest.mock('@/screens/paywalls/CheckoutBottomSheet', () => ({
  CheckoutBottomSheet: () => null,
}));

test('a block or a plan that can not be drawn leaves the way in to the others', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const price = { id: 1, amount: 1250, price_type: 'onetime' };
  const plan = { display_name: 'For good', currency: { code: 'EUR' }, web_paywall_price: price };
  const paywalls = [
    { ...plan, id: 1, display_name: 'Without a price', web_paywall_price: 7, currency: 7 },
    { ...plan, id: 2 },
  ];
  const blocks = [
    { type: 'lessons', data: 7 },
    { record_id: 1, type: 'paywalls', data: { paywalls } },
  ];
  renderWithTheme(<LockScreen blocks={blocks as unknown as LockScreenBlock[]} />);
  expect(screen.getByText('For good')).toBeTruthy();
});
