import { memberSummary } from '../answers/members';
import { authorAnswer } from '../answers/posts';
import { canView } from '../answers/spaces';
import { sgidOf } from '../content/richBody';
import type { Api, MemberCall } from '../server/api';
import { page } from '../server/paging';
import { eventsOf } from '../world/posts';

const TYPES = ['posts', 'comments', 'lessons', 'spaces', 'events', 'members'] as const;
type SearchType = (typeof TYPES)[number];

export function searchRoutes({ member: routes }: Api) {
  const path = '/v3/community/:communityId/advanced_search';
  routes.get(path, (call) => {
    const { type } = call.query;
    if (type === 'mentions') return page(mentions(call), call.query, (one) => one);
    if (type === 'entity_list') return page(entities(call), call.query, (one) => one);
    const found = results(call, type as SearchType);
    if (call.query.order === 'oldest') found.reverse();
    return page(found, call.query, (one) => one);
  });
  routes.get(`${path}/count`, (call) =>
    TYPES.map((type) => ({ type, count: results(call, type).length })),
  );
  routes.get('/v3/communities/:communityId/search', (call) =>
    page(quickResults(call), call.query, (one) => one),
  );
}

const asked = ({ query }: MemberCall) => (query.query ?? query.search_text ?? '').toLowerCase();

/** Finds the text without regard to case and marks its first place. */
function mark(text: string, part: string) {
  const at = text.toLowerCase().indexOf(part);
  if (at < 0 || !part) return text;
  const start = Math.max(0, at - 60);
  const end = at + part.length;
  return `${text.slice(start, at)}<mark>${text.slice(at, end)}</mark>${text.slice(end, end + 120)}`;
}

function results(call: MemberCall, type: SearchType): { id: number; type: string }[] {
  const { community, member, query } = call;
  const text = asked(call);
  const has = (...texts: string[]) => texts.some((one) => one.toLowerCase().includes(text));
  const spaceId = Number(query['filters[space_ids]']);
  const author = query['filters[author_name]'];
  const spaces = community.spaces.filter(
    (space) => canView(space, member) && (!spaceId || space.id === spaceId),
  );
  const isVisible = (id: number) => spaces.some((space) => space.id === id);
  const isBy = (id: number) => !author || community.members.get(id)?.name === author;
  const drawPost = (post: (typeof community.posts)[number], kind: string) => ({
    id: post.id,
    type: kind,
    highlighted_name: mark(post.displayTitle, text),
    highlighted_body: mark(post.plainText, text),
    body: post.plainText,
    space: { id: post.spaceId },
  });
  const posts = () =>
    community.posts.filter(
      (post) =>
        isVisible(post.spaceId) && isBy(post.memberId) && has(post.displayTitle, post.plainText),
    );
  switch (type) {
    case 'posts':
      return posts()
        .filter((post) => !post.event)
        .map((post) => drawPost(post, 'post'));
    case 'events': {
      const status = query['filters[status]'];
      const events = ['upcoming', 'past'].filter((one) => !status || one === status);
      return events
        .flatMap((one) => eventsOf(posts(), one === 'past'))
        .map((post) => drawPost(post, 'event'));
    }
    case 'comments':
      return community.comments
        .filter((comment) => has(comment.plainText) && isBy(comment.memberId))
        .flatMap((comment) => {
          const post = community.posts.find(({ id }) => id === comment.postId);
          if (!post || !isVisible(post.spaceId)) return [];
          return {
            id: comment.id,
            type: 'comment',
            author: authorAnswer(community, community.members.get(comment.memberId)!),
            highlighted_body: mark(comment.plainText, text),
            post_id: post.id,
            space_id: post.spaceId,
            parent_comment_id: comment.parentId,
          };
        });
    case 'lessons':
      return community.lessons
        .filter((lesson) => isVisible(lesson.spaceId) && has(lesson.name))
        .map((lesson) => ({
          id: lesson.id,
          type: 'lesson',
          highlighted_name: mark(lesson.name, text),
          space: community.spaces.find(({ id }) => id === lesson.spaceId),
        }));
    case 'spaces':
      return spaces
        .filter((space) => has(space.name))
        .map(({ id, name, emoji }) => ({
          id,
          type: 'space',
          name,
          emoji,
          policies: { can_view_space: true },
        }));
    case 'members':
      return [...community.members.values()]
        .filter((one) => one.state === 'active' && has(one.name, one.headline))
        .map(({ id }) => ({ ...memberSummary(call, id), type: 'community_member' }));
    default:
      return [];
  }
}

function mentions(call: MemberCall) {
  const { community, query, member } = call;
  const text = asked(call);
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
  const offersGroup = query.mention_scope === 'group_chat' && group.name.startsWith(text);
  return offersGroup ? [{ ...group, mention_scope: 'group_chat' }, ...people] : people;
}

function entities(call: MemberCall) {
  const named = (type: SearchType, kind: 'post' | 'lesson' | 'space') =>
    results(call, type).map((one) => {
      const { highlighted_name: marked, name } = one as {
        highlighted_name?: string;
        name?: string;
      };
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
  const record = (type: string, id: number | string, attributes: object) => ({
    id: `${type}-${id}`,
    type,
    attributes: { id, ...attributes },
  });
  const text = asked(call);
  const tags = community.tags.filter(({ name }) => name.toLowerCase().includes(text));
  return [
    ...results(call, 'spaces').map((one) => {
      const space = community.spaces.find(({ id }) => id === one.id)!;
      const count = space.memberIds.size;
      const name = mark(space.name, text);
      return record('space', one.id, {
        ...one,
        highlighted_name: name,
        space_members_count: count,
      });
    }),
    ...tags.map(({ id, name }) =>
      record('member_tag', id, {
        highlighted_name: mark(name, text),
        tagged_members_count: [...community.members.values()].filter(({ tagIds }) =>
          tagIds.includes(id),
        ).length,
      }),
    ),
    ...results(call, 'posts').map((one) => record('post', one.id, one)),
    ...results(call, 'members').map((one) => record('community_member', one.id, one)),
  ];
}
