import { authorAnswer } from '../answers/posts';
import type { Api, MemberCall } from '../server/api';
import { page } from '../server/paging';
import { found } from '../server/refusal';
import type { BookmarkRow } from '../world/types';

export function bookmarkRoutes({ member: routes }: Api) {
  const path = '/v3/community/:communityId/bookmarks';
  routes.get(path, (call) => {
    const own = call.community.bookmarks.filter(
      ({ memberId, type }) => memberId === call.member.id && type === call.query.bookmark_type,
    );
    return page(own.toReversed(), call.query, (row) => draw(call, row));
  });
  routes.post(path, (call) => {
    const { world, community, member, body } = call;
    const row: BookmarkRow = {
      id: world.nextId(),
      memberId: member.id,
      type: body.bookmark_type as BookmarkRow['type'],
      recordId: Number(body.record_id),
      createdAt: new Date().toISOString(),
    };
    found(recordOf(call, row));
    community.bookmarks.push(row);
    return draw(call, row);
  });
  routes.delete(`${path}/:bookmarkId`, ({ community, member, params }) => {
    const row = found(
      community.bookmarks.find(
        ({ id, memberId }) => String(id) === params.bookmarkId && memberId === member.id,
      ),
    );
    community.bookmarks.splice(community.bookmarks.indexOf(row), 1);
    return { success: true };
  });
}

function draw(call: MemberCall, row: BookmarkRow) {
  const record = recordOf(call, row);
  return {
    id: row.id,
    bookmark_type: row.type,
    record_id: row.recordId,
    is_deleted: !record,
    bookmark_record: record ?? {},
    community_member_id: row.memberId,
  };
}

function recordOf({ community }: MemberCall, { type, recordId }: BookmarkRow) {
  const author = (memberId: number) => authorAnswer(community, community.members.get(memberId)!);
  const spaceOf = (id: number | undefined) => community.spaces.find((space) => space.id === id);
  if (type === 'post' || type === 'event') {
    const post = community.posts.find(({ id }) => id === recordId);
    return (
      post && {
        id: post.id,
        space: { id: post.spaceId },
        name: post.name,
        body: post.plainText,
        attachment_count: post.richBody?.attachments?.length ?? 0,
        gallery: post.gallery,
        author: author(post.memberId),
        created_at: post.createdAt,
        hide_meta_info: Boolean(post.hidesMeta),
        starts_at: post.event?.setting.starts_at,
        ends_at: post.event?.setting.ends_at,
      }
    );
  }
  if (type === 'comment') {
    const comment = community.comments.find(({ id }) => id === recordId);
    const post = community.posts.find(({ id }) => id === comment?.postId);
    return (
      comment &&
      post && {
        id: comment.id,
        parent_comment_id: comment.parentId,
        post_id: post.id,
        space_id: post.spaceId,
        post_name: post.displayTitle,
        body: comment.plainText,
        attachment_count: comment.richBody?.attachments?.length ?? 0,
        author: author(comment.memberId),
        created_at: comment.createdAt,
      }
    );
  }
  if (type === 'lesson') {
    const lesson = community.lessons.find(({ id }) => id === recordId);
    const section = community.sections.find(({ id }) => id === lesson?.sectionId);
    const { id, name } = lesson ?? {};
    return lesson && { id, name, section_name: section?.name, space: spaceOf(lesson.spaceId) };
  }
  const message = community.messages.get(recordId);
  const room = community.rooms.find(({ uuid }) => uuid === message?.roomUuid);
  return (
    message &&
    room && {
      chat_room_uuid: room.uuid,
      chat_room_name: room.name,
      parent_message_id: message.parentId,
      space: spaceOf(room.spaceId),
      body: message.plainText,
      attachment_count: message.body.attachments?.length ?? 0,
      author: author(message.memberId),
      created_at: message.sentAt,
    }
  );
}
