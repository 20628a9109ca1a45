/*
 * Serves posts: feeds, events, single posts, writing from two editors, image posts, likes,
 * followers and event attendance. Routes for an existing post mostly start at `findPost`, which
 * also checks that the member may view its space; changing or deleting one then needs its author
 * or staff. The handlers change the community's rows in place, and posts go out through
 * `postAnswer`. New posts are put at the front of `community.posts`, so the stored order that
 * unsorted lists keep has the latest additions first.
 */
import type { RichTextBody, TipTapDoc } from '../../src/data/richText/records';
import { memberSummary } from '../answers/members';
import { postAnswer } from '../answers/posts';
import { canView, isStaff } from '../answers/spaces';
import { readLegacyMarkup } from '../content/legacyBody';
import { plainTextOf, richBody } from '../content/richBody';
import type { Api, MemberCall } from '../server/api';
import { isLoose } from '../server/looseAnswers';
import { page } from '../server/paging';
import { forbidden, found, invalid } from '../server/refusal';
import { aboutPost, notify } from '../world/notify';
import { eventsOf, newPost, sorts, titleOf } from '../world/posts';
import type { PostRow } from '../world/types';
import { findSpace, visibleSpace } from './spaces';

export function postRoutes({ member: routes }: Api) {
  routes.get('/v1/community/:communityId/home', (call) => {
    // Events are left out here and have their own route below. The rest is limited to spaces the
    // member has joined, not all those they could view.
    const own = call.community.posts.filter(
      (post) => post.type !== 'event' && isInOwnSpace(call, post),
    );
    return pageOfPosts(call, own);
  });

  routes.get('/v1/community/:communityId/community_events', (call) => {
    const visible = call.community.posts.filter((post) => isInOwnSpace(call, post));
    return page(eventsOf(visible, call.query.past_events === 'true'), call.query, (post) =>
      postAnswer(call, post),
    );
  });

  routes.get('/v1/community/:communityId/spaces/:spaceId/posts', (call) => {
    const { community, query } = call;
    const space = visibleSpace(call);
    // One topic id at most. Without `topics` this is NaN, which is falsy, so the filter below lets
    // posts of all topics through.
    const topicId = Number(query.topics);
    const posts = community.posts.filter(
      (post) => post.spaceId === space.id && (!topicId || post.topicIds.includes(topicId)),
    );
    // An event space lists either its past or its other events, as `eventsOf` arranges them, so
    // the pinning and sorting of `pageOfPosts` don't apply there.
    return space.space_type === 'event'
      ? page(eventsOf(posts, query.past_events === 'true'), query, (post) => postAnswer(call, post))
      : pageOfPosts(call, posts);
  });

  const path = '/v1/community/:communityId/spaces/:spaceId/posts/:postId';
  routes.get(path, (call) => {
    const space = visibleSpace(call);
    // The last part of the path may be an id or a slug. The space must match as well, so a post
    // isn't found under another space's path.
    const post = call.community.posts.find(
      ({ id, slug, spaceId }) =>
        spaceId === space.id && (String(id) === call.params.postId || slug === call.params.postId),
    );
    return postAnswer(call, found(post));
  });
  routes.delete(path, (call) => {
    const { community, member } = call;
    const post = findPost(call);
    if (post.memberId !== member.id && !isStaff(member)) throw forbidden();
    // `indexOf` compares by identity, so `findPost` has to hand back the stored row itself. With a
    // copy it would give -1, and `splice(-1, 1)` would remove the last post instead.
    community.posts.splice(community.posts.indexOf(post), 1);
    // The comments go with their post. This puts a new array on the community, so a reference to
    // the old one taken earlier no longer follows it.
    community.comments = community.comments.filter(({ postId }) => postId !== post.id);
    return { success: true };
  });

  routes.post('/v1/community/:communityId/spaces/:spaceId/posts', (call) => {
    const { world, community, member } = call;
    // The text and the space are both checked while this argument is built, so a refusal comes
    // before the post is added to the community.
    const post = newPost(world, {
      ...readText(call),
      spaceId: visibleSpace(call).id,
      memberId: member.id,
      type: 'basic',
    });
    community.posts.unshift(post);
    return postAnswer(call, post);
  });
  routes.put(path, (call) => {
    const post = findPost(call);
    if (post.memberId !== call.member.id && !isStaff(call.member)) throw forbidden();
    const text = readText(call);
    // `displayTitle` is derived from the name and the text, so it has to be worked out again with
    // each edit. `Object.assign` keeps the same row, so the community's list needs no update.
    return postAnswer(call, Object.assign(post, text, { displayTitle: titleOf(text) }));
  });

  imagePostRoutes(routes);
  likeRoutes(routes);
  attendanceRoutes(routes);
}

/** A post's title and text, from either editor. */
function readText({ world, community, body }: MemberCall) {
  const name = String(body.name ?? '');
  // The newer editor wraps its document in a `body` of its own. Without one, the plain `body`
  // field is read as legacy markup, and if that is missing too the text is empty.
  const document = (body.tiptap_body as { body?: TipTapDoc } | undefined)?.body;
  const text: Pick<PostRow, 'plainText' | 'richBody' | 'legacyBody'> = document
    ? textOf(richBody(world, community, document))
    : readLegacyMarkup(world, community, String(body.body ?? ''));
  const hasFiles = text.legacyBody?.attachments_array?.length;
  // Attachments alone are enough for a post in the legacy markup. With a document from the newer
  // editor, `legacyBody` is not set, so a title or a plain text is needed.
  if (!name && !text.plainText && !hasFiles) throw invalid('A post needs a title or a text.');
  return { name, ...text };
}

const textOf = (body: RichTextBody) => ({
  richBody: body,
  plainText: body.kovalo_ios_fallback_text ?? '',
});

type Routes = Api['member'];

function imagePostRoutes(routes: Routes) {
  type Image = { signed_id: string; width: number; height: number; order: number };
  // Shared by creating and editing. It builds text, topics and gallery entirely from the request,
  // so an edit replaces all of them: leaving out `topics` empties the list, and each picture gets
  // a new id.
  const read = ({ world, community, body }: MemberCall) => {
    const document = (body.tiptap_body as { body: TipTapDoc }).body;
    const { images_attributes: images } = body.gallery_attributes as { images_attributes: Image[] };
    return {
      richBody: richBody(world, community, document),
      plainText: plainTextOf(document),
      topicIds: (body.topics ?? []) as number[],
      gallery: images.map(({ signed_id: signedId, width, height }) => {
        // The upload must already be in `world.attachments` under its signed id. Address and file
        // name come from there, while width and height are taken from the request.
        const file = found(world.attachments.get(signedId));
        const { url, filename } = file;
        const thumbnail = file.image_variants?.thumbnail ?? url;
        const image_variants = { thumbnail };
        return {
          id: world.nextId(),
          url,
          filename,
          width,
          height,
          signed_id: signedId,
          image_variants,
        };
      }),
    };
  };
  const path = '/v3/community/:communityId/spaces/:spaceId/images/posts';
  routes.post(path, (call) => {
    const written = read(call);
    const post = newPost(call.world, {
      ...written,
      spaceId: visibleSpace(call).id,
      memberId: call.member.id,
      type: 'image',
      name: '',
    });
    call.community.posts.unshift(post);
    return postAnswer(call, post);
  });
  routes.put(`${path}/:postId`, (call) => {
    const post = findPost(call);
    if (post.memberId !== call.member.id && !isStaff(call.member)) throw forbidden();
    // `read` finishes before `Object.assign` starts, so an unknown attachment is refused while the
    // post still has its old content.
    return postAnswer(call, Object.assign(post, read(call)));
  });
}

function likeRoutes(routes: Routes) {
  const path = '/v1/community/:communityId/posts/:postId';
  routes.get(`${path}/user_likes`, (call) =>
    page(findPost(call).likerIds, call.query, (id) => memberSummary(call, id)),
  );
  routes.post(`${path}/user_likes`, (call) => {
    const { world, community, member } = call;
    const post = findPost(call);
    // Liking twice returns early, which keeps the list free of duplicates and sends the author no
    // second notification.
    if (post.likerIds.includes(member.id)) return;
    post.likerIds.push(member.id);
    const news = { action: 'like', displayAction: 'liked', ...aboutPost(community, post) };
    // `memberId` is the author of the post, who is told; `actorId` is the member who liked it.
    notify(world, community, { ...news, memberId: post.memberId, actorId: member.id });
  });
  routes.delete(`${path}/user_likes`, (call) => {
    const post = findPost(call);
    post.likerIds = post.likerIds.filter((id) => id !== call.member.id);
  });
  routes.post(`${path}/post_followers`, (call) => {
    // `followerIds` is a set, so following twice changes nothing.
    findPost(call).followerIds.add(call.member.id);
  });
  routes.delete(`${path}/post_followers`, (call) => {
    findPost(call).followerIds.delete(call.member.id);
  });
}

/**
 * Keeps who comes in `attendeeIds` and who has declined in `declinedIds`. An answer that is
 * recorded adds the member to one and takes them out of the other, so both have to be changed
 * together.
 */
function attendanceRoutes(routes: Routes) {
  const path = '/v1/community/:communityId/events/:postId/event_attendees';
  const findEvent = (call: MemberCall) => found(findPost(call).event);
  const without = (ids: number[], id: number) => ids.filter((one) => one !== id);
  routes.get(path, (call) =>
    page(findEvent(call).attendeeIds, call.query, (id) => memberSummary(call, id)),
  );
  routes.post(path, (call) => {
    const event = findEvent(call);
    const { id } = call.member;
    const { rsvp_limit: limit, rsvp_disabled: disabled } = event.setting;
    // Without the member themselves, so that saying yes again doesn't fail on a full event: with a
    // limit of 10 and 10 attendees including them, 9 others remain and the answer passes.
    const others = without(event.attendeeIds, id);
    if (disabled) throw invalid('This event takes no answers.');
    // A missing limit or one of 0 means that there is no limit.
    if (limit && others.length >= limit) throw invalid('This event is full.');
    event.declinedIds.delete(id);
    // The checkout, which the app opens next, makes them an attendee.
    const waitsForTicket = event.paywall && !event.buyerIds.has(id) && !isLoose(call.world);
    // The earlier refusal has been cleared by now, but `attendeeIds` is left as it was. A null
    // status stands for an answer that is still open.
    if (waitsForTicket) return { rsvp_status: null };
    // `others` no longer holds this id, so putting it in front can't list the member twice.
    event.attendeeIds = [id, ...others];
    return { rsvp_status: 'yes' };
  });
  routes.delete(path, (call) => {
    const event = findEvent(call);
    const { id } = call.member;
    event.attendeeIds = without(event.attendeeIds, id);
    event.declinedIds.add(id);
    return { rsvp_status: 'no' };
  });
}

/** The post that the path names; private spaces keep theirs to themselves. */
export function findPost({ community, member, params }: MemberCall): PostRow {
  const post = found(community.posts.find(({ id }) => String(id) === params.postId));
  const space = findSpace(community, String(post.spaceId));
  // A post in a space the member can't view is handled just like one that doesn't exist, so the
  // answer doesn't give away that it is there.
  return found(canView(space, member) ? post : null);
}

/**
 * Asks for membership, so a public space that the member hasn't joined doesn't count. The space of
 * each post must exist in the community, or reading `memberIds` throws.
 */
const isInOwnSpace = ({ community, member }: MemberCall, post: PostRow) =>
  community.spaces.find(({ id }) => id === post.spaceId)!.memberIds.has(member.id);

function pageOfPosts(call: MemberCall, posts: PostRow[]) {
  const sort = sorts[call.query.sort ?? ''];
  // Pinned posts lead the first page, whatever the order below them.
  const sorted = sort ? posts.toSorted(sort) : posts;
  // Pinning counts only where the path names a space, so the home feed ignores it. The pinned
  // posts are moved before the list is cut into pages and are not repeated: A, B (pinned), C
  // becomes B, A, C.
  const pinned = call.params.spaceId ? sorted.filter(({ isPinned }) => isPinned) : [];
  const ordered = [...pinned, ...sorted.filter((post) => !pinned.includes(post))];
  return page(ordered, call.query, (post) => postAnswer(call, post));
}
