import { removeRecord } from '@/api/query/addAndRemoveRecord';
import apiClient from '@/api/query/apiClient';
import type { Undo } from '@/api/query/earlyChanges';
import { patchRecord } from '@/api/query/patchRecord';
import { queryClient } from '@/api/query/queryClient';
import { beginsWith } from '@/api/query/queryKey';
import { EVENTS_KEY } from '@/data/events/keys';
import { HOME_KEY } from '@/data/home/keys';
import { PROFILE_KEY } from '@/data/members/keys';
import { forgetFound } from '@/data/search/cache';

import { POST_KEY, POST_BY_SLUG_KEY, POSTS_KEY, MEMBER_POSTS_KEY } from './keys';
import type { Post } from './records';

/** The queries besides that of a single post whose answers hold whole posts. */
export const POST_LISTS = [HOME_KEY, POSTS_KEY, MEMBER_POSTS_KEY, EVENTS_KEY, POST_BY_SLUG_KEY];

const listKeys = (communityId: number) => POST_LISTS.map((name) => [name, communityId]);

export const findPostLists = (communityId: number) =>
  queryClient.getQueryCache().findAll({
    predicate: ({ queryKey }) => listKeys(communityId).some((key) => beginsWith(queryKey, key)),
  });

type Updater = (post: Post) => Post;
type CachedPost = { communityId: number; postId: number };

/** Only what the updater changed: the rest of the record may be newer by the time of the undo. */
const getChanges = (updater: Updater) => (post: Post) =>
  Object.fromEntries(
    Object.entries(updater(post)).filter(([name, value]) => value !== post[name as keyof Post]),
  );

/** Changes what only the details of a post show, and gives what takes the change back. */
export const updateGetPostCache = ({
  params: { communityId, postId, spaceId },
  updater,
}: {
  params: { communityId: number; postId: number | string; spaceId: number | string };
  updater: Updater;
}): Undo =>
  patchRecord<Post>(
    [[POST_KEY, communityId, Number(postId), Number(spaceId)]],
    Number(postId),
    getChanges(updater),
  );

/**
 * Changes the post in all that shows it, in whatever order of whichever feed: a member who likes a
 * post must not meet it without the like on the next screen.
 */
export const updatePostEverywhere = ({ communityId, postId }: CachedPost, updater: Updater): Undo =>
  patchRecord<Post>(
    [[POST_KEY, communityId], ...listKeys(communityId)],
    postId,
    getChanges(updater),
  );

/** Lists may shorten them. */
const BODIES: (keyof Post)[] = [
  'body',
  'tiptap_body',
  'body_plain_text',
  'body_plain_text_without_attachments',
  'custom_html',
];

/** Brings the lists that are older than the details of a post up to what these tell. */
export function updateCards(communityId: number, postId: number, spaceId: number) {
  const { data: post, dataUpdatedAt = 0 } =
    queryClient.getQueryState<Post>([POST_KEY, communityId, postId, spaceId]) ?? {};
  if (!post) return;
  const olderLists = findPostLists(communityId).filter(
    ({ state }) => state.dataUpdatedAt < dataUpdatedAt,
  );
  const fields = Object.entries(post).filter(([name]) => !BODIES.includes(name as keyof Post));
  patchRecord<Post>(
    olderLists.map(({ queryKey }) => queryKey),
    postId,
    () => Object.fromEntries(fields),
  );
}

/** Takes a post that is gone out of all that lists or counts it. */
export function forgetPost({ communityId, postId }: CachedPost) {
  removeRecord<Post>(listKeys(communityId), postId);
  forgetFound(communityId, ['post', 'event'], postId);
  void apiClient.invalidateQueries([PROFILE_KEY, communityId]);
}
