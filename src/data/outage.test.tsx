/*
 * Fills three lists from the test platform, makes the platform answer badly and refetches. The
 * lists must keep their lengths and their queries must be stale, so that they are asked for again
 * later. Three kinds of fault go through the same steps.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import apiClient from '@/api/query/apiClient';
import { queryClient } from '@/api/query/queryClient';
import { InApp, signInToPlatform } from '@/testing/platform';

import { useGetHomeApi } from './home/queries';
import { useSearchMembers } from './members/queries';
import { useGetSpacesApi } from './spaces/queries';

const { queries } = queryClient.getDefaultOptions();
// Spreads the existing defaults, so the app's retries stay in force and just the waiting between
// them goes.
beforeAll(() => queryClient.setDefaultOptions({ queries: { ...queries, retryDelay: 0 } }));

test.each([
  ['while the platform is down', { status: 503 }],
  ['when the answers come empty', { body: '' }],
  ['when the answers are no lists', { body: {} }],
])('%s, lists stay as they are and are fetched again afterwards', async (_case, fault) => {
  const platform = await signInToPlatform();
  const { result, unmount } = renderHook(
    () => ({
      spaces: useGetSpacesApi().spaces ?? [],
      posts: useGetHomeApi().posts,
      members: useSearchMembers({ filters: [] }).members,
    }),
    { wrapper: InApp },
  );
  const countEach = () => Object.values(result.current).map(({ length }) => length);
  // The shortest list must have a record, or an emptied list could pass for an unchanged one.
  await waitFor(() => expect(Math.min(...countEach())).toBeGreaterThan(0));
  const counts = countEach();

  await platform.fail({ path: '/v3/', ...fault });
  // Discards the requests made so far, so that the count below covers the refetch alone.
  await platform.takeRequests();
  const lists = ['get-spaces', 'get-home', 'search-members'];
  await act(async () => void (await Promise.all(lists.map(apiClient.refetchQueries))));
  expect((await platform.takeRequests()).length).toBeGreaterThan(2);
  expect(countEach()).toEqual(counts);
  // At least three stale queries, as many as there are lists.
  expect(queryClient.getQueryCache().findAll({ stale: true }).length).toBeGreaterThan(2);
  unmount();
});
