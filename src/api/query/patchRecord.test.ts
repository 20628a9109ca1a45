import { addRecord, removeRecord } from './addAndRemoveRecord';
import { patchRecord } from './patchRecord';
import { queryClient } from './queryClient';

type Post = { id: number; is_liked: boolean; likes: number; comments: number; tags: string[] };
const post = (id: number): Post => ({ id, is_liked: false, likes: 0, comments: 3, tags: ['a'] });
const feed = (...pages: unknown[][]) => ({
  pages: pages.map((records, index) => ({ records, page: index + 1, has_next_page: true })),
  pageParams: pages.map((_, index) => index + 1),
});
const ofPosts = [['get-post', 1], ['get-home', 1], 'tops'];
const read = (...key: unknown[]) => queryClient.getQueryData(key);
const write = (value: unknown, ...key: unknown[]) => queryClient.setQueryData(key, value);

afterEach(() => queryClient.clear());

test('a record changes in every named entry; the undo leaves what came later', () => {
  const old = { updatedAt: 1000 };
  queryClient.setQueryData(['get-home', 1, 'latest'], feed([post(1), post(2)], [post(2)]), old);
  write(post(2), 'get-post', 1, 2, 5);
  write([post(2), post(3)], 'tops');
  write(feed([post(2)]), 'get-home', 2);

  const undo = patchRecord<Post>(ofPosts, 2, ({ likes, tags }) => ({
    is_liked: true,
    likes: likes + 1,
    tags: [...tags, 'b'],
  }));
  const liked = { ...post(2), is_liked: true, likes: 1, tags: ['a', 'b'] };
  expect(read('get-home', 1, 'latest')).toEqual(feed([post(1), liked], [liked]));
  expect(read('get-post', 1, 2, 5)).toEqual(liked);
  expect(read('tops')).toEqual([liked, post(3)]);
  expect(read('get-home', 2)).toEqual(feed([post(2)]));
  // The change makes the entry no younger: it is fetched again as early as before.
  expect(queryClient.getQueryState(['get-home', 1, 'latest'])?.dataUpdatedAt).toBe(1000);

  patchRecord<Post>(ofPosts, 2, ({ likes }) => ({ likes: likes + 1, comments: 4 }));
  undo();
  const later = { ...post(2), likes: 2, comments: 4 };
  expect(read('get-post', 1, 2, 5)).toEqual(later);
  expect(read('get-home', 1, 'latest')).toEqual(feed([post(1), later], [later]));
});

test('records within records are found where the caller says', () => {
  const comments = feed([{ id: 1, replies: [post(7)] }, { id: 7 }]);
  write(comments, 'get-comments');
  const undo = patchRecord<Post>(['get-comments'], 7, () => ({ likes: 9 }), { within: 'replies' });
  expect(read('get-comments')).toEqual(
    feed([{ id: 1, replies: [{ ...post(7), likes: 9 }] }, { id: 7 }]),
  );
  undo();
  expect(read('get-comments')).toEqual(comments);
});

test('records leave and join lists, and go back to where they were', () => {
  const lists = feed([post(1), post(2), post(3)], [post(2)]);
  write(lists, 'tops');
  const restore = removeRecord(['tops'], 2);
  expect(read('tops')).toEqual(feed([post(1), post(3)], []));
  const takeOut = addRecord(['tops'], post(4));
  expect(read('tops')).toEqual(feed([post(4), post(1), post(3)], []));
  takeOut();
  restore();
  restore();
  expect(read('tops')).toEqual(lists);
});
