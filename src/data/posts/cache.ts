import { removeRecord } from '@/api/query/addAndRemoveRecord';
import { patchRecord } from '@/api/query/patchRecord';
import type { QueryKey } from '@/api/query/queryKey';

import type { Post } from './records';

/**
 * A post stands in four kinds of cached entries. Each function here changes the copy under exactly
 * one key and gives what takes the change back.
 */

type Updater = (post: Post) => Post;

type OfHome = { communityId: number; sort?: string; postId: number };
type OfFeed = {
  communityId: number;
  spaceId: number;
  hasPastEvents: boolean;
  activeTopicId?: number | null;
  sort?: string;
  postId: number;
};
/** Without a member: the lists of all of them. */
type OfMember = { communityId: number; memberId?: number; postId: number };

const homeKey = ({ communityId, sort }: OfHome) => ['get-home', communityId, sort];

/** The flag stands as text in the key, as it does in the address. */
const feedKey = ({ communityId, spaceId, hasPastEvents, activeTopicId, sort }: OfFeed) => [
  'get-posts',
  communityId,
  spaceId,
  String(hasPastEvents),
  activeTopicId,
  sort,
];

const memberKey = ({ communityId, memberId }: OfMember) =>
  ['get-posts-by-member-id', communityId, memberId].filter((part) => part !== undefined);

/** Only what the updater changed: the rest of the record may be newer by the time of the undo. */
const update = (key: QueryKey, postId: number, updater: Updater) =>
  patchRecord<Post>([key], postId, (post) =>
    Object.fromEntries(
      Object.entries(updater(post)).filter(([name, value]) => value !== post[name as keyof Post]),
    ),
  );

type DetailsParams = {
  communityId: number;
  postId: number | string;
  spaceId: number | string;
};

export const updateGetPostCache = ({
  params: { communityId, postId, spaceId },
  updater,
}: {
  params: DetailsParams;
  updater: Updater;
}) => update(['get-post', communityId, Number(postId), Number(spaceId)], Number(postId), updater);

export const updatePostInGetHomeCache = ({
  params,
  updater,
}: {
  params: OfHome;
  updater: Updater;
}) => update(homeKey(params), params.postId, updater);

export const filterPostFromHomeCache = ({ params }: { params: OfHome }) =>
  removeRecord<Post>([homeKey(params)], params.postId);

export const updatePostInGetPostsCache = ({
  params,
  updater,
}: {
  params: OfFeed;
  updater: Updater;
}) => update(feedKey(params), params.postId, updater);

export const filterPostFromPostsCache = ({ params }: { params: OfFeed }) =>
  removeRecord<Post>([feedKey(params)], params.postId);

export const updatePostInGetPostsByMemberIdCache = ({
  params,
  updater,
}: {
  params: OfMember;
  updater: Updater;
}) => update(memberKey(params), params.postId, updater);

export const filterPostFromPostsByMemberIdCache = ({ params }: { params: OfMember }) =>
  removeRecord<Post>([memberKey(params)], params.postId);

/** Where a post was opened from: its copy there changes with it. */
export type FeedPlace = { activeTopicId?: number | null; activeFeedSort?: string };

type PostInFeed = FeedPlace & { communityId: number; postId: number; spaceId: number };

/** Changes the post wherever a member who came from that feed can see it. */
export function updatePostEverywhere(
  { communityId, postId, spaceId, activeTopicId, activeFeedSort: sort }: PostInFeed,
  updater: Updater,
) {
  const feed = { communityId, spaceId, hasPastEvents: false, activeTopicId, sort, postId };
  return [
    updateGetPostCache({ params: { communityId, postId, spaceId }, updater }),
    updatePostInGetHomeCache({ params: { communityId, postId, sort }, updater }),
    updatePostInGetPostsCache({ params: feed, updater }),
    updatePostInGetPostsByMemberIdCache({ params: { communityId, postId }, updater }),
  ];
}
