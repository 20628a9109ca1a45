/*
 * Answers the advanced search with its counts, the suggestions for mentions and linked content,
 * and the quick search. For each type, an entry in `finders` gathers the matches as `Found`, and
 * `results` sorts them and keeps only the records. Posts, comments, lessons and spaces start from
 * `searchedSpaces`, which keeps out what the member can't view. Mentions are matched on their own,
 * while the other suggestions and the quick search reuse the finders. Text matches anywhere in a
 * field, whatever its case.
 */
import type { AdvancedSearchRecord, QuickSearchRecord } from '../../src/data/search/records';
import { memberSummary } from '../answers/members';
import { authorAnswer } from '../answers/posts';
import { canView } from '../answers/spaces';
import { excerpt, firstWords, mark } from '../content/excerpt';
import { sgidOf } from '../content/richBody';
import type { Api, MemberCall } from '../server/api';
import { page } from '../server/paging';
import { eventsOf } from '../world/posts';
import type { PostRow } from '../world/types';

/**
 * Also sets the order of the counts in the answer. `SearchType` is derived from it, so a new entry
 * here needs a finder as well.
 */
const TYPES = ['posts', 'comments', 'lessons', 'spaces', 'events', 'members'] as const;
type SearchType = (typeof TYPES)[number];

export function searchRoutes({ member: routes }: Api) {
  const path = '/v3/community/:communityId/advanced_search';
  routes.get(path, (call) => {
    const { type } = call.query;
    if (type === 'mentions') return page(mentions(call), call.query, (one) => one);
    if (type === 'entity_list') return page(entities(call), call.query, (one) => one);
    // The cast checks nothing: a type without a finder gets an empty list from `results`.
    return page(results(call, type as SearchType), call.query, (one) => one);
  });
  // Runs each search in full with the same text and filters, so a count equals the number of
  // results of that type over all pages.
  routes.get(`${path}/count`, (call) =>
    TYPES.map((type) => ({ type, count: results(call, type).length })),
  );
  routes.get('/v3/communities/:communityId/search', (call) =>
    page(quickResults(call), call.query, (one) => one),
  );
}

/**
 * Without a search text this is '', which every text contains, so the filters alone decide.
 */
const asked = ({ query }: MemberCall) => (query.query ?? query.search_text ?? '').toLowerCase();

/**
 * `record` is what goes out. The other fields are there for sorting, though `quickResults` also
 * takes the full text of a comment from `name`.
 */
type Found = {
  record: AdvancedSearchRecord;
  name: string;
  at?: string;
  likes?: number;
  followers?: number;
  lastComment?: string;
};

/**
 * A missing date counts as '', so it comes last under `latest` and first under `oldest`, which
 * swaps the arguments.
 */
const newestFirst = (a = '', b = '') => b.localeCompare(a);

/** By the value of `order`; any other leaves the results as they were found. */
const orders: Record<string, (a: Found, b: Found) => number> = {
  latest: (a, b) => newestFirst(a.at, b.at) || b.record.id - a.record.id,
  oldest: (a, b) => newestFirst(b.at, a.at) || a.record.id - b.record.id,
  // A like weighs two and a follower one: 3 likes and 1 follower make 7 and go before 2 likes and
  // 2 followers with 6.
  popular: (a, b) =>
    (b.likes ?? 0) * 2 + (b.followers ?? 0) - (a.likes ?? 0) * 2 - (a.followers ?? 0),
  likes: (a, b) => (b.likes ?? 0) - (a.likes ?? 0),
  // Only the posts finder fills `lastComment`. For other types all entries tie, and the stable
  // sort leaves them as they were found.
  new_activity: (a, b) => newestFirst(a.lastComment, b.lastComment),
  alphabetical: (a, b) => a.name.localeCompare(b.name),
};

function results(call: MemberCall, type: SearchType) {
  const found = finders[type]?.(call) ?? [];
  const order = orders[call.query.order ?? ''];
  return (order ? found.toSorted(order) : found).map(({ record }) => record);
}

/** Without the filter everything passes. */
function passes({ query }: MemberCall, filter: string, ...values: (string | number | undefined)[]) {
  const wanted = query[`filters[${filter}]`];
  return !wanted || values.some((value) => String(value) === wanted);
}

const has = (call: MemberCall, ...texts: string[]) =>
  texts.some((text) => text.toLowerCase().includes(asked(call)));

const searchedSpaces = (call: MemberCall) =>
  call.community.spaces.filter(
    (space) => canView(space, call.member) && passes(call, 'space_ids', space.id),
  );

/**
 * Returns events too, since they are posts; the finders for posts and events each take their
 * share.
 */
function searchedPosts(call: MemberCall) {
  const { community } = call;
  const spaceIds = new Set(searchedSpaces(call).map(({ id }) => id));
  return community.posts.filter(
    (post) =>
      spaceIds.has(post.spaceId) &&
      passes(call, 'author_name', community.members.get(post.memberId)?.name) &&
      passes(call, 'topic_ids', ...post.topicIds) &&
      has(call, post.displayTitle, post.plainText),
  );
}

/**
 * The text is cut before it is marked. The other way round, the cut could fall inside a tag, and
 * the tags would count towards the length.
 */
function findPost(call: MemberCall, post: PostRow, lastComment?: string): Found {
  const text = asked(call);
  return {
    record: {
      id: post.id,
      type: post.event ? 'event' : 'post',
      highlighted_name: mark(post.displayTitle, text),
      highlighted_body: mark(excerpt(post.plainText, text), text),
      body: post.plainText,
      space: { id: post.spaceId },
    },
    name: post.displayTitle,
    at: post.createdAt,
    likes: post.likerIds.length,
    followers: post.followerIds.size,
    lastComment,
  };
}

const finders: Record<SearchType, (call: MemberCall) => Found[]> = {
  posts(call) {
    const { comments } = call.community;
    // For a repeated key a map keeps the last entry, so this holds the newest comment of each post
    // only as long as `comments` is stored from oldest to newest.
    const lastComments = new Map(comments.map(({ postId, createdAt }) => [postId, createdAt]));
    return searchedPosts(call)
      .filter((post) => !post.event)
      .map((post) => findPost(call, post, lastComments.get(post.id)));
  },
  // Without a status filter both rounds run, and the upcoming events come before the past ones.
  // With "past" only the second is left.
  events: (call) =>
    ['upcoming', 'past']
      .filter((status) => passes(call, 'status', status))
      .flatMap((status) => eventsOf(searchedPosts(call), status === 'past'))
      .map((post) => findPost(call, post)),
  comments(call) {
    const { community } = call;
    const spaceIds = new Set(searchedSpaces(call).map(({ id }) => id));
    const posts = new Map(community.posts.map((post) => [post.id, post]));
    return community.comments.flatMap((comment) => {
      const post = posts.get(comment.postId);
      const author = community.members.get(comment.memberId)!;
      // The space is checked through the comment's post, but the author filter looks at who wrote
      // the comment, not the post.
      const isFound =
        post &&
        spaceIds.has(post.spaceId) &&
        has(call, comment.plainText) &&
        passes(call, 'author_name', author.name);
      if (!isFound) return [];
      return {
        record: {
          id: comment.id,
          type: 'comment',
          author: authorAnswer(community, author),
          highlighted_body: mark(excerpt(comment.plainText, asked(call)), asked(call)),
          post_id: post.id,
          space_id: post.spaceId,
          parent_comment_id: comment.parentId,
        },
        name: comment.plainText,
        at: comment.createdAt,
        likes: comment.likerIds.length,
      };
    });
  },
  lessons(call) {
    // Serves twice: as the filter for lessons in searchable spaces and as the source of the emoji.
    const spaces = new Map(searchedSpaces(call).map((space) => [space.id, space]));
    return call.community.lessons
      .filter(({ spaceId, name }) => spaces.has(spaceId) && has(call, name))
      .map(({ id, name, spaceId }) => {
        const { emoji } = spaces.get(spaceId)!;
        return {
          record: {
            id,
            type: 'lesson',
            highlighted_name: mark(name, asked(call)),
            space: { id: spaceId, emoji },
          },
          name,
        };
      });
  },
  spaces: (call) =>
    searchedSpaces(call)
      .filter(({ name }) => has(call, name))
      .map(({ id, name, emoji }) => {
        // Holds for each of them, because `searchedSpaces` has already dropped the spaces that the
        // member can't view.
        const policies = { can_view_space: true };
        return { record: { id, type: 'space', name, emoji, policies }, name };
      }),
  // `at` is the day of joining here, so `latest` puts the newest members first.
  members: (call) =>
    [...call.community.members.values()]
      .filter(
        ({ state, name, headline, tagIds }) =>
          state === 'active' &&
          passes(call, 'member_tag_ids', ...tagIds) &&
          has(call, name, headline),
      )
      .map(({ id, name, joinedAt }) => ({
        record: { ...memberSummary(call, id), type: 'community_member' },
        name,
        at: joinedAt,
      })),
};

function mentions(call: MemberCall) {
  const { community, query, member } = call;
  const text = asked(call);
  // Active members other than the one asking, matched by name only; the member search looks at the
  // headline too.
  const people = [...community.members.values()]
    .filter((one) => one.state === 'active' && one !== member)
    .filter(({ name }) => name.toLowerCase().includes(text))
    .map(({ id, userId, name, avatar }) => ({
      id,
      user_id: userId,
      name,
      avatar_url: avatar,
      sgid: sgidOf('member', id),
    }));
  const group = { id: 'everyone', name: 'everyone', sgid: 'group-everyone' };
  // The group has to start with the text, while people match anywhere in the name: "ev" offers
  // everyone, "one" doesn't.
  const offersGroup = query.mention_scope === 'group_chat' && group.name.startsWith(text);
  return offersGroup ? [{ ...group, mention_scope: 'group_chat' }, ...people] : people;
}

function entities(call: MemberCall) {
  // Events use the kind "post" for their sgid, since they are stored as posts.
  const named = (type: SearchType, kind: 'post' | 'lesson' | 'space') =>
    results(call, type).map((one) => {
      const { highlighted_name: marked, name } = one as {
        highlighted_name?: string;
        name?: string;
      };
      // Posts, events and lessons bring only a marked name, so the tags are taken out again:
      // "<mark>Yo</mark>ga" becomes "Yoga".
      const plain = (name ?? marked ?? '').replace(/<\/?mark>/g, '');
      return { id: one.id, name: plain, sgid: sgidOf(kind, one.id), type: one.type };
    });
  return [
    ...named('posts', 'post'),
    ...named('events', 'post'),
    ...named('lessons', 'lesson'),
    ...named('spaces', 'space'),
  ];
}

function quickResults(call: MemberCall) {
  const { community } = call;
  const text = asked(call);
  const members = [...community.members.values()];
  // The type is part of the id, so a space and a post with the same number stay apart in one list,
  // as "space-12" and "post-12".
  const record = (type: string, id: number, attributes: object): QuickSearchRecord => ({
    id: `${type}-${id}`,
    type,
    attributes: { id, ...attributes },
  });
  // `order` reaches only the spaces and members, which come through `results`. Posts and comments
  // are taken before sorting, and the posts here include events.
  return [
    ...results(call, 'spaces').map((one) => {
      const { name, memberIds } = community.spaces.find(({ id }) => id === one.id)!;
      const found = { highlighted_name: mark(name, text), space_members_count: memberIds.size };
      return record('space', one.id, { ...one, ...found });
    }),
    ...community.tags
      .filter(({ name }) => name.toLowerCase().includes(text))
      .map(({ id, name }) =>
        record('member_tag', id, {
          highlighted_name: mark(name, text),
          tagged_members_count: members.filter(({ tagIds }) => tagIds.includes(id)).length,
        }),
      ),
    ...results(call, 'members').map((one) => record('community_member', one.id, one)),
    ...searchedPosts(call).map((post) => {
      const author = authorAnswer(community, community.members.get(post.memberId)!);
      const name = post.displayTitle;
      return record('post', post.id, { ...findPost(call, post).record, name, author });
    }),
    ...finders
      .comments(call)
      .map(({ record: comment, name }) =>
        record('comment', comment.id, { ...comment, title: firstWords(name, 40), body_text: name }),
      ),
  ];
}
