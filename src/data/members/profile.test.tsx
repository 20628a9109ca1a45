import { renderHook, waitFor } from '@testing-library/react-native';

import { InApp, signInToPlatform } from '@/testing/platform';

import { useMemberPublicProfile } from './profile';

const BEN = 10002;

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
