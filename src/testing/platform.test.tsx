import { renderHook, waitFor } from '@testing-library/react-native';

import { useGetHomeApi } from '@/data/home/queries';

import { InApp, signInToPlatform } from './platform';

test('a signed-in member finds the home feed', async () => {
  await signInToPlatform();
  const { result, unmount } = renderHook(() => useGetHomeApi(), { wrapper: InApp });
  await waitFor(() => expect(result.current.posts.length).toBeGreaterThan(3));
  expect(result.current.posts[0]?.author?.name).toEqual(expect.any(String));
  unmount();
});
