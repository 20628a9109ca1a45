import { act, renderHook, waitFor } from '@testing-library/react-native';

import { useCommunityId } from '@/data/session/useCommunityId';
import { InApp, signInToPlatform } from '@/testing/platform';

import { CurrentSpaceProvider, useCurrentSpaceContext } from './CurrentSpaceContext';
import { useGetSpaceApi } from './queries';
import type { Space } from './records';
import { useJoinSpace } from './useJoinSpace';
import { useSpaceSetup } from './useSpaceSetup';

let mockIsInFront = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsInFront,
}));
jest.mock('@/device/badge/badge', () => ({ setAppBadge: jest.fn(async () => {}) }));

/** Open to all, joined by a few. */
const GLAZE_COURSE = 108;

test('only a space in front is marked read, its posts from the moment that the member joins', async () => {
  const { control } = await signInToPlatform('ben@kovalo.example');
  mockIsInFront = false;
  const { result, rerender, unmount } = renderHook(
    () => {
      const { space } = useGetSpaceApi(GLAZE_COURSE);
      useSpaceSetup(space);
      return { space, ...useJoinSpace({ spaceId: GLAZE_COURSE }) };
    },
    {
      wrapper: ({ children }) => (
        <InApp>
          <CurrentSpaceProvider>{children}</CurrentSpaceProvider>
        </InApp>
      ),
    },
  );
  const getMarks = async () =>
    (await control('received', {})).requests
      .map(({ path }) => path.replace(/^.*community\/1\//, ''))
      .filter((path) => /mark_(all_)?as_read$/.test(path));
  const show = (isInFront: boolean) => {
    mockIsInFront = isInFront;
    rerender({});
  };
  await waitFor(() => expect(result.current.space?.is_member).toBe(false));
  expect(await getMarks()).toEqual([]);

  show(true);
  const first = ['notifications/mark_all_as_read'];
  await waitFor(async () => expect(await getMarks()).toEqual(first));
  show(false);
  show(true);

  await act(() => result.current.joinSpace());
  const membership = result.current.space?.space_member_id;
  expect(membership).toBeGreaterThan(0);
  const second = [...first, `space_members/${membership}/mark_as_read`];
  await waitFor(async () => expect((await getMarks()).toSorted()).toEqual([...first, ...second]));
  unmount();
});

test('a space is the current one until its screen closes', async () => {
  await signInToPlatform();
  mockIsInFront = true;
  const spaces = [7, 8].map((id) => ({ id }) as Space);
  const SpaceScreen = ({ space }: { space: Space }) => {
    useSpaceSetup(space);
    return null;
  };
  let openSpaces: Space[] = [];
  const useSpaces = () => ({ ...useCurrentSpaceContext(), communityId: useCommunityId() });
  const { result, rerender, unmount } = renderHook(useSpaces, {
    wrapper: ({ children }) => (
      <InApp>
        <CurrentSpaceProvider>
          {children}
          {openSpaces.map((space) => (
            <SpaceScreen key={space.id} space={space} />
          ))}
        </CurrentSpaceProvider>
      </InApp>
    ),
  });
  await waitFor(() => expect(result.current.communityId).toBeGreaterThan(0));
  for (const [open, current] of [
    [spaces, 8],
    // One closes behind the other.
    [spaces.slice(1), 8],
    [[], undefined],
  ] as const) {
    openSpaces = [...open];
    rerender({});
    expect(result.current.currentSpace?.id).toBe(current);
  }
  unmount();
});
