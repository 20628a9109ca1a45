import { act, renderHook, waitFor } from '@testing-library/react-native';

import apiClient from '@/api/query/apiClient';
import { queryClient } from '@/api/query/queryClient';
import { InApp, signInToPlatform } from '@/testing/platform';

import { useGetHomeApi } from './home/queries';
import { useSearchMembers } from './members/queries';
import { useGetSpacesApi } from './spaces/queries';

afterEach(() => queryClient.clear());

test('lists stay as they are while the platform is down, and are fetched again afterwards', async () => {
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
  await waitFor(() => expect(Math.min(...countEach())).toBeGreaterThan(0), { timeout: 4000 });
  const counts = countEach();

  await platform.fail({ path: '/v3/', status: 503 });
  await platform.takeRequests();
  const lists = ['get-spaces', 'get-home', 'search-members'];
  await act(async () => void (await Promise.all(lists.map(apiClient.refetchQueries))));
  expect((await platform.takeRequests()).length).toBeGreaterThan(2);
  expect(countEach()).toEqual(counts);
  expect(queryClient.getQueryCache().findAll({ stale: true }).length).toBeGreaterThan(2);
  unmount();
});
