import { removeRecord } from '@/api/query/addAndRemoveRecord';
import apiClient from '@/api/query/apiClient';
import { keepThroughOlderAnswers, type Undo } from '@/api/query/earlyChanges';
import { patchRecord } from '@/api/query/patchRecord';
import { queryClient } from '@/api/query/queryClient';
import { beginsWith } from '@/api/query/queryKey';
import { EVENTS_KEY } from '@/data/events/keys';
import { HOME_KEY } from '@/data/home/keys';
import { PROFILE_KEY } from '@/data/members/keys';
import { ADVANCED_SEARCH_KEY, SEARCH_COUNT_KEY } from '@/data/search/keys';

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

/** Only the changed fields, so that an undo leaves newer values of the others alone. */
const getChanges = (updater: Updater) => (post: Post) =>
  Object.fromEntries(
    Object.entries(updater(post)).filter(([name, value]) => value !== post[name as keyof Post]),
  );

/** Changes the entry of a single post, not the feeds. Gives the undo. */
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

/** Changes the post in every cached entry that holds it, whichever feed. Gives the undo. */
export const updatePostEverywhere = ({ communityId, postId }: CachedPost, updater: Updater): Undo =>
  patchRecord<Post>(
    [[POST_KEY, communityId], ...listKeys(communityId)],
    postId,
    getChanges(updater),
  );

/** Left out when feeds are updated: their answers may hold shortened texts. */
const BODIES: (keyof Post)[] = [
  'body',
  'tiptap_body',
  'body_plain_text',
  'body_plain_text_without_attachments',
  'custom_html',
];

/** Updates stale feeds with the newer details of a post. */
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
  keepThroughOlderAnswers([removeRecord<Post>(listKeys(communityId), postId)]);
  for (const name of [PROFILE_KEY, ADVANCED_SEARCH_KEY, SEARCH_COUNT_KEY])
    void apiClient.invalidateQueries([name, communityId]);
}
