import { act, renderHook, waitFor } from '@testing-library/react-native';

import { fetchRequest } from '@/api/fetchRequest';
import type { PagedResponse } from '@/api/query/paging';
import { setStorageData } from '@/api/storage';
import { getCommentAPostUrlWithoutQueryParams } from '@/api/urls/comments';
import { getHomeUrl } from '@/api/urls/home';
import { getCreatePostUrlWithoutQueryParams, getPostLikeUrl, getPostUrl } from '@/api/urls/posts';
import { getLeaveSpace } from '@/api/urls/spaces';
import type { Post } from '@/data/posts/records';
import { InApp, signInToPlatform } from '@/testing/platform';

import { keepPlaceInFeed, restoreHome } from './keptHome';
import { useGetHomeApi } from './queries';

const communityId = 1;
const place = ({ id: postId, space }: Post) => ({ communityId, postId, spaceId: space.id });
const TEXT = { name: 'News', body: '<div>Warm.</div>' };
const words = { type: 'paragraph', content: [{ type: 'text', text: 'Warm.' }] };
const COMMENT = { comment: { tiptap_body: { body: { type: 'doc', content: [words] } } } };

type Request = [method: string, url: string, body?: object];

// As from another device.
const send = <T,>([method, url, body]: Request) =>
  fetchRequest<T>(url, { method, body: body && JSON.stringify(body) }, true);
const newPost = getCreatePostUrlWithoutQueryParams({ communityId, spaceId: 101 });

test.each<[string, (post: Post) => Request]>([
  ['like', (post) => [post.is_liked ? 'DELETE' : 'POST', getPostLikeUrl(place(post))]],
  ['comment', (post) => ['POST', getCommentAPostUrlWithoutQueryParams(place(post)), COMMENT]],
  ['edit', (post) => ['PUT', getPostUrl(place(post)), TEXT]],
  ['deletion', (post) => ['DELETE', getPostUrl(place(post))]],
  ['leaving of its space', (post) => ['POST', getLeaveSpace(place(post))]],
])('the feed knows of the %s of a post that new ones pushed off its page', async (_, change) => {
  await signInToPlatform();
  const { result } = renderHook(() => useGetHomeApi(), { wrapper: InApp });
  await waitFor(() => expect(result.current.posts).toHaveLength(15));
  await send(change(result.current.posts.at(-1)!));
  for (let count = 0; count < 12; count++) await send(['POST', newPost, TEXT]);

  await act(() => result.current.refetch());
  const { posts } = result.current;
  const pages = [1, 2].map((pageParam) =>
    fetchRequest<PagedResponse<Post>>(getHomeUrl({ communityId, pageParam }), {}, true),
  );
  const current = (await Promise.all(pages)).flatMap(({ records }) => records);
  expect(posts.length).toBeGreaterThan(15);
  expect(posts).toEqual(current.slice(0, posts.length));
});

test('a feed that the last run has left keeps what somebody may be reading in it', async () => {
  await signInToPlatform();
  const page = await send<PagedResponse<Post>>(['GET', getHomeUrl({ communityId, pageParam: 1 })]);
  await setStorageData('home-feed', { communityId, page });
  await restoreHome();
  for (let count = 0; count < 20; count++) await send(['POST', newPost, TEXT]);
  keepPlaceInFeed(communityId);
  const { result } = renderHook(() => useGetHomeApi(), { wrapper: InApp });
  await waitFor(() => expect(result.current.posts).toHaveLength(35));
  expect(result.current.posts.slice(20)).toEqual(page.records);
});
