import { renderHook, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/api/query/queryClient';
import { InApp, signInToPlatform } from '@/testing/platform';

import { useGetPostsByMemberId } from './activity';
import { useMemberPublicProfile } from './profile';

const BEN = 10002;

afterEach(() => queryClient.clear());

test('a page without rows leads on to the next one', async () => {
  const { fail, takeRequests } = await signInToPlatform();
  const body = { records: [], page: 1, has_next_page: true };
  await fail({ path: '/posts?page=1', status: 200, body });
  const { result } = renderHook(() => useGetPostsByMemberId({ memberId: BEN }), {
    wrapper: InApp,
  });
  await waitFor(async () => {
    const paths = (await takeRequests()).map(({ path }) => path);
    expect(paths).toContainEqual(expect.stringContaining('/posts?page=2'));
  });
  await waitFor(() => expect(result.current.hasNextPage).toBe(false));
});

test('the id of a link and that of a record name one member', async () => {
  const { takeRequests } = await signInToPlatform();
  const { result } = renderHook(
    () => [
      useMemberPublicProfile({ memberId: BEN }).data,
      useMemberPublicProfile({ memberId: String(BEN) }).data,
    ],
    { wrapper: InApp },
  );
  await waitFor(() => expect(result.current[1]?.name).toBe('Ben Okafor'));
  expect(result.current[0]).toBe(result.current[1]);
  const requests = await takeRequests();
  expect(requests.filter(({ path }) => path.includes('public_profile'))).toHaveLength(1);
});
