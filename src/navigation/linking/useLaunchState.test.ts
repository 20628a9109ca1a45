/*
 * Mounts the hook twice within one test, because the flag that marks the launch link as used lives
 * in the module and outlasts the first mount.
 */
import { renderHook, waitFor } from '@testing-library/react-native';

import { useLaunchState } from './useLaunchState';

jest.mock('@/device/buildSettings/buildSettings', () => {
  const { defaultBuildSettings } = jest.requireActual('@/device/buildSettings/defaults');
  return { buildSettings: { ...defaultBuildSettings, webDomain: 'b.example' } };
});
jest.mock('@/device/incomingLinks/incomingLinks', () => ({
  getLaunchLink: async () => 'https://acme.b.example/u/55',
}));

test('the app begins at the page of its link, and at home when it begins anew after an error', async () => {
  const first = renderHook(useLaunchState);
  await waitFor(() => expect(first.result.current.isKnown).toBe(true));
  expect(first.result.current.state?.routes.at(-1)).toMatchObject({ name: 'ProfileLinking' });
  // Known at once, without waiting: the flag is already set, so the first render starts with
  // `isKnown` true and no routes.
  const second = renderHook(useLaunchState);
  expect(second.result.current).toEqual({ isKnown: true });
});
