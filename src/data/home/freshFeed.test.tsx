import { act, renderHook, waitFor } from '@testing-library/react-native';

import { fetchRequest } from '@/api/fetchRequest';
import { usePullToRefresh } from '@/api/query/usePullToRefresh';
import { getPostLikeUrl } from '@/api/urls/posts';
import { InApp, signInToPlatform } from '@/testing/platform';

import { HOME_KEY } from './keys';
import { useGetHomeApi } from './queries';

test('a post that a new one has pushed off the first page shows as the platform has it', async () => {
  await signInToPlatform();
  const { result } = renderHook(
    () => {
      const home = useGetHomeApi();
      return { ...home, ...usePullToRefresh(home.refetch, [HOME_KEY]) };
    },
    { wrapper: InApp },
  );
  await waitFor(() => expect(result.current.posts.length).toBeGreaterThan(10));
  const { id, is_liked: wasLiked } = result.current.posts.at(-1)!;
  // On another device.
  const like = getPostLikeUrl({ communityId: 1, postId: id } as never);
  await fetchRequest(like, { method: wasLiked ? 'DELETE' : 'POST' }, true);
  const body = JSON.stringify({ name: 'News', body: '<div>Warm.</div>' });
  const posts = '/api/mobile/v1/community/1/spaces/103/posts';
  await fetchRequest(posts, { method: 'POST', body }, true);

  await act(async () => result.current.onRefresh());
  await waitFor(() => expect(result.current.posts[0]?.name).toBe('News'));
  await act(async () => void (await result.current.fetchNextPage()));
  expect(result.current.posts.find((post) => post.id === id)?.is_liked).toBe(!wasLiked);
});
