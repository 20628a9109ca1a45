import { act, renderHook, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/api/query/queryClient';
import { InApp, signInToPlatform } from '@/testing/platform';

import { CurrentSpaceProvider } from './CurrentSpaceContext';
import { useGetSpaceApi } from './queries';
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

afterEach(() => queryClient.clear());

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
  await waitFor(() => expect(result.current.space?.is_member).toBe(false), { timeout: 4000 });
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
