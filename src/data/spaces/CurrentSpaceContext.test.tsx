/*
 * Checks that the provider forgets the selected space as soon as the community id differs from the
 * one it was selected under.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useCommunityId } from '@/data/session/useCommunityId';

import { CurrentSpaceProvider, useCurrentSpaceContext } from './CurrentSpaceContext';
import type { Space } from './records';

jest.mock('@/data/session/useCommunityId', () => ({ useCommunityId: jest.fn(() => 1) }));

test('a change of community leaves the space behind', () => {
  const { result, rerender } = renderHook(useCurrentSpaceContext, {
    wrapper: CurrentSpaceProvider,
  });
  act(() => result.current.setCurrentSpace({ id: 7 } as Space));
  expect(result.current.currentSpace).toEqual({ id: 7 });
  // The new id is only read during a render, hence the rerender before the check.
  jest.mocked(useCommunityId).mockReturnValue(2);
  rerender({});
  expect(result.current.currentSpace).toBeNull();
});
