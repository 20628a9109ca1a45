import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { RefusedError } from '@/api/RefusedError';
import { UnansweredError } from '@/api/UnansweredError';
import { showToast } from '@/device/toast/showToast';

import { patchRecord } from './patchRecord';
import { queryClient } from './queryClient';
import { QueryClientProviderWrapper } from './QueryClientProviderWrapper';
import { useInfiniteQuery } from './useInfiniteQuery';
import { useMutation } from './useMutation';
import { useQuery } from './useQuery';

jest.mock('@/config/crashReporting/crashReporting');
jest.mock('@/device/toast/showToast');

type Post = { id: number; is_liked: boolean; likes: number };
type Like = { id: number; isLiked: boolean };

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProviderWrapper client={queryClient}>{children}</QueryClientProviderWrapper>
);

/** A server whose every answer waits until the test lets it go, in the order it likes. */
function startServer() {
  const posts: Post[] = [1, 2, 3].map((id) => ({ id, is_liked: false, likes: 4 }));
  const waiting: (() => void)[] = [];
  const log: string[] = [];
  const answer = <T,>(name: string, give: () => T) => {
    log.push(name);
    return new Promise<T>((resolve, reject) => {
      waiting.push(() => {
        try {
          resolve(give());
        } catch (error) {
          reject(error);
        }
      });
    });
  };
  return {
    posts,
    log,
    /** Reads at once, answers later: what it says may be old by then. */
    getPage: (page = 1) => {
      const records = [{ ...posts[page - 1]! }];
      return answer(`page ${page}`, () => ({ records, page, has_next_page: page < 3 }));
    },
    like: ({ id, isLiked }: Like, refusal?: string) =>
      answer(`${isLiked ? 'like' : 'unlike'} ${id}`, () => {
        if (refusal) throw new RefusedError(refusal);
        posts[id - 1] = { id, is_liked: isLiked, likes: isLiked ? 5 : 4 };
      }),
    /** Lets the n-th waiting answer go. */
    release: (index = 0) =>
      act(async () => {
        waiting.splice(index, 1)[0]?.();
        // What follows an answer takes some turns, and a busy machine may give one timer only one.
        for (let turn = 0; turn < 5; turn++) await new Promise((resolve) => setTimeout(resolve, 1));
      }),
  };
}

async function openFeed(refusal?: string) {
  const server = startServer();
  const { result, unmount } = renderHook(
    () => ({
      feed: useInfiniteQuery(['feed'], ({ pageParam }) => server.getPage(pageParam)),
      ...useMutation((like: Like) => server.like(like, refusal), {
        scope: ({ id }) => `like-${id}`,
        optimistic: ({ id, isLiked }) =>
          patchRecord<Post>(['feed'], id, ({ is_liked, likes }) =>
            is_liked === isLiked ? {} : { is_liked: isLiked, likes: likes + (isLiked ? 1 : -1) },
          ),
      }),
    }),
    { wrapper },
  );
  await server.release();
  const tap = (like: Like) => act(async () => result.current.mutate(like));
  const seen = () =>
    result.current.feed.data?.pages.map(
      ({ records }) => `${records[0]?.is_liked ? 'liked' : '-'} ${records[0]?.likes}`,
    );
  return { server, result, tap, seen, unmount };
}

beforeEach(() => jest.spyOn(console, 'error').mockImplementation());
afterEach(() => {
  queryClient.clear();
  jest.clearAllMocks();
});

test('a change shows at once, and no answer from before it hides it again', async () => {
  const { server, result, tap, seen } = await openFeed();
  act(() => void result.current.feed.refetch());
  await tap({ id: 1, isLiked: true });
  expect(seen()).toEqual(['liked 5']);
  await server.release();
  expect(seen()).toEqual(['liked 5']);

  act(() => void result.current.feed.refetch());
  await server.release();
  expect(server.posts[0]).toMatchObject({ is_liked: true });
  await server.release();
  expect(seen()).toEqual(['liked 5']);

  // From now on the server has the last word.
  server.posts[0] = { id: 1, is_liked: false, likes: 7 };
  act(() => void result.current.feed.refetch());
  await server.release();
  expect(seen()).toEqual(['- 7']);
  expect(showToast).not.toHaveBeenCalled();
});

test('a refused change is taken back and said, also when its list has grown meanwhile', async () => {
  const { server, result, tap, seen } = await openFeed('Not now.');
  act(() => void result.current.feed.fetchNextPage());
  await tap({ id: 1, isLiked: true });
  await server.release();
  expect(seen()).toEqual(['liked 5', '- 4']);
  await server.release();
  expect(seen()).toEqual(['- 4', '- 4']);
  expect(jest.mocked(showToast).mock.calls).toEqual([['Not now.']]);
});

test('a change whose answer is lost shows as the platform has it', async () => {
  let stored = { id: 1, is_liked: false };
  const { result } = renderHook(
    () => ({
      post: useQuery(['post'], async () => stored),
      ...useMutation(
        async () => {
          stored = { id: 1, is_liked: true };
          throw new UnansweredError('Request failed.');
        },
        { optimistic: () => patchRecord<Post>(['post'], 1, () => ({ is_liked: true })) },
      ),
    }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.post.data?.is_liked).toBe(false));
  await act(async () => result.current.mutate());
  expect(showToast).toHaveBeenLastCalledWith('No answer came.');
  expect(result.current.post.data?.is_liked).toBe(false);
  await waitFor(() => expect(result.current.post.data?.is_liked).toBe(true));
});

test('quick taps keep their order, and leave nothing behind when all are refused', async () => {
  const { server, tap, seen } = await openFeed('Not now.');
  await tap({ id: 1, isLiked: true });
  await tap({ id: 1, isLiked: false });
  await tap({ id: 1, isLiked: true });
  expect(seen()).toEqual(['liked 5']);
  expect(server.log).toEqual(['page 1', 'like 1']);
  await server.release();
  expect(seen()).toEqual(['liked 5']);
  await server.release();
  await server.release();
  expect(server.log).toEqual(['page 1', 'like 1', 'unlike 1', 'like 1']);
  expect(seen()).toEqual(['- 4']);
});

test('a request that waits for its turn keeps what it was made with', async () => {
  const sent: string[] = [];
  const { result, rerender } = renderHook(
    ({ id }: { id: number }) =>
      useMutation(async (text: string) => void sent.push(`${text} ${id}`), { scope: () => 'row' }),
    { wrapper, initialProps: { id: 1 } },
  );
  await act(async () => {
    result.current.mutate('first');
    result.current.mutate('second');
    rerender({ id: 2 });
  });
  await waitFor(() => expect(sent).toEqual(['first 1', 'second 1']));
});
