/*
 * Follows OrphanPage from the spinner over a refusal to the page itself. The platform is signed in
 * to and told to fail before the screen is drawn, since drawing it starts the query.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { InApp, signInToPlatform } from '@/testing/platform';

import { OrphanPage } from './OrphanPage';

jest.mock('./CustomScreenRenderer', () => ({ CustomScreenRenderer: () => null }));

// The query reports its failures.
beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
});

test('while a page loads that is seen, and one that is gone can be asked for again', async () => {
  const platform = await signInToPlatform();
  // The failure holds for one request, so the retry further down gets the page.
  await platform.fail({ path: '/pages/', status: 404, times: 1 });
  const route = { params: { orphanScreenId: 'about' } };
  render(<OrphanPage route={route as never} navigation={{} as never} />, { wrapper: InApp });
  await screen.findByTestId('spinner');
  await screen.findByText('Not found.');
  fireEvent.press(screen.getByRole('button'));
  await screen.findByText('About the Loft');
});
