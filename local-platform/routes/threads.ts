/*
 * Lists the chat threads that concern a member and keeps track of which they have read. A thread
 * is a message with replies; threadsOf picks and sorts them for all the routes here. Reading is
 * remembered on the parent message as the id of the last reply seen, which unreadThreadIds
 * compares with the newest one.
 */
import { messageAnswer } from '../answers/chat';
import { mentionedIds } from '../content/mentions';
import type { Api, MemberCall } from '../server/api';
import { page } from '../server/paging';
import { found } from '../server/refusal';
import type { MessageRow } from '../world/types';

/** Threads that the member has written in or is mentioned in, the liveliest first. */
function threadsOf({ community, member }: MemberCall): MessageRow[] {
  const concernsMember = ({ memberId, body }: MessageRow) =>
    memberId === member.id || mentionedIds(body.body ?? undefined).includes(member.id);
  // The map may hold replies beside their parents, but a reply without replies of its own falls
  // out here. The length test also makes at(-1) safe to use in the sort.
  return [...community.messages.values()]
    .filter(
      (message) => message.replies.length > 0 && [message, ...message.replies].some(concernsMember),
    )
    .sort((a, b) => b.replies.at(-1)!.sentAt.localeCompare(a.replies.at(-1)!.sentAt));
}

export const unreadThreadIds = (call: MemberCall) =>
  threadsOf(call)
    .filter(({ replies, threadReadBy }) => {
      const last = replies.at(-1)!;
      // With 40 stored and 43 as the last reply, the thread is unread; nothing stored counts as 0.
      // This needs ids that grow with time. A member who wrote last has nothing to read.
      return last.memberId !== call.member.id && (threadReadBy.get(call.member.id) ?? 0) < last.id;
    })
    .map(({ threadId }) => threadId!);

export function threadRoutes({ member: routes }: Api) {
  const path = '/v3/community/:communityId/chat_threads';
  routes.get(path, (call) =>
    page(threadsOf(call), call.query, (parent) => {
      const { rooms, spaces, lessons } = call.community;
      const room = rooms.find(({ uuid }) => uuid === parent.roomUuid)!;
      return {
        id: parent.threadId,
        parent_message: messageAnswer(call, room, parent),
        chat_room: {
          name: room.name,
          embedded_space: spaces.find(({ id }) => id === room.spaceId) ?? null,
          lesson: lessons.find(({ id }) => id === room.lessonId) ?? null,
        },
        replies: parent.replies.slice(-2).map((reply) => messageAnswer(call, room, reply)),
      };
    }),
  );
  routes.get(`${path}/unread_chat_threads`, (call) => ({ chat_thread_ids: unreadThreadIds(call) }));
  routes.post(`${path}/:threadId/mark_as_read`, (call) => {
    const parent = threadsOf(call).find(
      ({ threadId }) => String(threadId) === call.params.threadId,
    );
    // found() runs before the argument of set(), so a missing parent is refused before parent! is
    // touched.
    found(parent).threadReadBy.set(call.member.id, parent!.replies.at(-1)!.id);
  });
}
