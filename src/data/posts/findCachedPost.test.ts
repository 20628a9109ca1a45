import { queryClient } from '@/api/query/queryClient';

import { findCachedPost } from './findCachedPost';

const post = (id: number, name: string) => ({ id, name });
const feed = (...records: object[]) => ({ pages: [{ records }], pageParams: [1] });

afterEach(() => queryClient.clear());

test('the newest copy of a post, from whatever list of its community', () => {
  queryClient.setQueryData(['get-home', 5, 'latest'], feed(post(1, 'new')), { updatedAt: 20 });
  queryClient.setQueryData(['get-post-by-slug', 5, 'a', 'b'], post(1, 'old'), { updatedAt: 10 });
  queryClient.setQueryData(['get-posts', 6, 3], feed(post(2, 'elsewhere')));
  queryClient.setQueryData(['get-posts', 5, 3], { pages: [{}], pageParams: [1] });

  expect(findCachedPost(5, 1)?.name).toBe('new');
  expect(findCachedPost(5, 2)).toBeUndefined();
});
