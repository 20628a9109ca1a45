/*
 * Runs `useSpaceBase` against the test platform, with navigation, badge, toast and the current
 * space mocked. Each test starts with `openSpace`, which signs in, may replace the space's record,
 * renders the hook and waits until it has settled. The tests then read the hook's result, the
 * mocks or the requests that the platform took, and unmount at the end.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { feedSortTabs } from '@/data/posts/feedSort';
import { useCurrentSpaceContext } from '@/data/spaces/CurrentSpaceContext';
import { showToast } from '@/device/toast/showToast';
import { InApp, signInToPlatform } from '@/testing/platform';

import { useSpaceBase } from './useSpaceBase';

/**
 * Jest lifts `jest.mock` above the other statements and lets its factory use outer variables only
 * if their names begin with `mock`.
 */
const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: mockNavigate }),
  useIsFocused: () => true,
}));
jest.mock('@/device/badge/badge', () => ({ setAppBadge: jest.fn(async () => {}) }));
jest.mock('@/device/toast/showToast');
jest.mock('@/data/spaces/CurrentSpaceContext');
const setCurrentSpace = jest.fn();
jest.mocked(useCurrentSpaceContext).mockReturnValue({ currentSpace: null, setCurrentSpace });

// Clearing forgets the calls but keeps the return values, so the context mocked above still works
// in the next test; a reset would drop it.
afterEach(() => jest.clearAllMocks());

const WORKBENCH = 103;

async function openSpace({ spaceId = WORKBENCH, email = 'ana@kovalo.example', record = {} } = {}) {
  const platform = await signInToPlatform(email);
  // Here `fail` gives a successful answer, once. The right to view is granted unless `record`
  // brings its own `policies`, which replace the whole object: `locked` has `{}` and so ends up
  // without it.
  if (Object.keys(record).length > 0) {
    const space = { id: spaceId, policies: { can_view_space: true }, ...record };
    await platform.fail({
      path: `/spaces/${spaceId}`,
      method: 'GET',
      status: 200,
      body: space,
      times: 1,
    });
  }
  const { result, unmount } = renderHook(
    () => useSpaceBase({ id: String(spaceId), showPastEvents: false }),
    {
      wrapper: InApp,
    },
  );
  // Loading can also end without a space, so both parts are needed.
  const isSettled = () => !result.current.isLoading && result.current.space !== undefined;
  await waitFor(() => expect(isSettled()).toBe(true));
  // Keeps what follows the page size: a path ending in `per_page=10&topics=7&sort=oldest` gives
  // `&topics=7&sort=oldest`. Requests taken once don't turn up in the next call.
  const takePostRequests = async () =>
    (await platform.takeRequests())
      .map(({ path }) => path)
      .filter((path) => path.includes('/posts?'))
      .map((path) => path.replace(/^.*per_page=10/, ''));
  return { ...platform, result, unmount, takePostRequests };
}

test('a feed is sorted, narrowed to a topic and read to its end', async () => {
  const { result, unmount, takePostRequests } = await openSpace();
  const first = result.current.posts.length;
  expect(first).toBeGreaterThan(0);
  expect(setCurrentSpace).toHaveBeenLastCalledWith(result.current.space);
  expect(await takePostRequests()).toEqual(['&sort=latest']);

  const oldest = feedSortTabs[2]!;
  act(() => result.current.setActiveFeedSortTab(oldest));
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  const topic = result.current.topics[0]!;
  act(() => result.current.setActiveTopicId(topic.id));
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  // One request for each change, and the second still carries the sort: choosing a topic keeps the
  // chosen order.
  expect(await takePostRequests()).toEqual(['&sort=oldest', `&topics=${topic.id}&sort=oldest`]);
  expect(
    result.current.posts.every(({ topics }) => topics?.some(({ id }) => id === topic.id)),
  ).toBe(true);
  unmount();
});

// Hiding the sort tabs doesn't switch off the space's own order. The key `by_mood` matches no tab,
// so no tab is active and the hook asks for no sort.
test.each([
  [{ default_sort: 'oldest', hide_sorting: true }, 'Oldest', '&sort=oldest'],
  [{ default_sort: '' }, 'Latest', '&sort=latest'],
  [{ default_sort: 'by_mood' }, undefined, ''],
])('a space of %j', async (record, name, query) => {
  const { result, unmount, takePostRequests } = await openSpace({ record });
  expect(result.current.activeFeedSortTab?.name).toBe(name);
  // Only the last request counts, because the first tab is active until the record brings its
  // `default_sort`.
  expect((await takePostRequests()).at(-1)).toBe(query);
  unmount();
});

/**
 * This record is locked, with a single empty block being enough. Each later row changes one field,
 * and that alone takes the lock screen away.
 */
const locked = { is_private: true, is_member: false, lock_screen_blocks: [{}], policies: {} };
test.each([
  [locked, true],
  [{ ...locked, lock_screen_blocks: [] }, false],
  [{ ...locked, is_member: true }, false],
  [{ ...locked, policies: { can_view_space: true } }, false],
])('the lock screen of %j', async (record, isShown) => {
  const { result, unmount } = await openSpace({ record });
  expect(result.current.shouldShowLockScreen).toBe(isShown);
  unmount();
});

test('a space closes when the platform takes it away', async () => {
  const { result, unmount, fail } = await openSpace();
  expect(result.current.canViewSpace).toBe(true);
  await fail({ path: `/spaces/${WORKBENCH}`, status: 404 });
  await act(async () => void (await result.current.reload()));
  await waitFor(() => expect(result.current.canViewSpace).toBe(false));
  // The name outlasts the refusal because the hook returns `shownSpace` as `space`, while
  // `canViewSpace` is read from the current record.
  expect(result.current.space?.name).toBe('Workbench');
  unmount();
});

test('a failed refresh is said, keeps the posts and lets the member pull again', async () => {
  const { result, unmount, fail, takePostRequests } = await openSpace();
  const { posts } = result.current;
  // Takes the requests of the opening out of the way, so that the counts below cover the refreshes
  // alone.
  await takePostRequests();
  await fail({ path: '/posts?', status: 422, delay: 20 });
  for (const _time of [1, 2]) {
    act(() => void result.current.onRefresh());
    // This pull comes while the first is still waiting for its delayed answer, and it must not
    // send a request of its own.
    act(() => void result.current.onRefresh());
    expect(result.current.isRefetching).toBe(true);
    expect(result.current.isLoading).toBe(false);
    await waitFor(() => expect(result.current.isRefetching).toBe(false));
    expect(result.current.posts).toEqual(posts);
    expect(await takePostRequests()).toHaveLength(1);
  }
  // Two rounds of two pulls give two toasts, one for each refresh that really ran.
  expect(showToast).toHaveBeenCalledTimes(2);
  unmount();
});

// Space 104 has to be of the type `image`, as `goToCreatePost` opens the modal navigator for that
// type alone.
test.each([
  [WORKBENCH, 'CreatePostScreen'],
  [104, 'FullScreenModalNavigator'],
])('the post creator of space %s', async (spaceId, screen) => {
  const { result, unmount } = await openSpace({ spaceId });
  result.current.goToCreatePost();
  expect(mockNavigate).toHaveBeenCalledWith(screen, expect.anything());
  unmount();
});
