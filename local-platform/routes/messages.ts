/*
 * Serves chat messages: paging, posting, editing, deleting, threads of replies and emoji
 * reactions. Message routes first turn the call into one that knows its room, through roomCall. A
 * message is held in two places, the community's map by id and either the room's list or its
 * parent's replies, and posting and deleting must keep both in step. Once the state has changed,
 * posts and deletions are broadcast with an answer drawn for each receiver, and a post also
 * notifies the members it mentions.
 */
import type { TipTapDoc } from '../../src/data/richText/records';
import { messageAnswer } from '../answers/chat';
import { memberSummary } from '../answers/members';
import { mentionedIds } from '../content/mentions';
import { attachmentsOf, richBody } from '../content/richBody';
import type { Api, MemberCall } from '../server/api';
import { broadcast } from '../server/cable';
import { pageAround } from '../server/paging';
import { forbidden, found, invalid } from '../server/refusal';
import { notify } from '../world/notify';
import type { MessageRow, RoomRow } from '../world/types';
import { MESSAGES, roomCall } from './rooms';

type Written = {
  parent_message_id?: number;
  rich_text_body?: { body?: TipTapDoc; attachments?: string[] };
};

export function messageRoutes({ member: routes }: Api) {
  reactionRoutes(routes);

  const path = `${MESSAGES}/:uuid/chat_room_messages`;
  const find = ({ community, params }: MemberCall) =>
    found(community.messages.get(Number(params.messageId)));
  // Turns the body of a post or an edit into rich text. A missing document becomes an empty one,
  // so a message that consists only of files still gets a body to carry them.
  const read = ({ world, community, body }: MemberCall) => {
    const { body: document, attachments } = (body as Written).rich_text_body ?? {};
    return richBody(
      world,
      community,
      document ?? { type: 'doc', content: [] },
      attachmentsOf(world, attachments ?? []),
    );
  };

  routes.get(path, (call) => {
    const inRoom = roomCall(call, true);
    const parentId = call.query.parent_message_id;
    // With a parent the replies of that message are paged, otherwise the room's own list. A parent
    // id that matches no message is refused instead of falling back to the room.
    const parent = parentId && found(inRoom.community.messages.get(Number(parentId)));
    return pageAround(parent ? parent.replies : inRoom.room.messages, call.query, (row) =>
      messageAnswer(inRoom, inRoom.room, row),
    );
  });
  routes.get(`${path}/:messageId`, (call) => {
    const inRoom = roomCall(call, true);
    return messageAnswer(inRoom, inRoom.room, find(inRoom));
  });

  routes.post(path, (call) => {
    const inRoom = roomCall(call);
    const { world, community, member, room, body } = inRoom;
    const rich = read(inRoom);
    // Text or a file is enough, so a picture without words passes. The check comes before an id is
    // drawn or anything is stored.
    if (!rich.kovalo_ios_fallback_text && !rich.attachments?.length) {
      throw invalid('A message needs a text or a file.');
    }
    // Without a parent id the conversion gives NaN, which is no key of the map, so parent is
    // undefined and the message belongs to the room itself.
    const parent = community.messages.get(Number((body as Written).parent_message_id));
    const row: MessageRow = {
      id: world.nextId(),
      creationUuid: crypto.randomUUID(),
      roomUuid: room.uuid,
      memberId: member.id,
      parentId: parent?.id ?? null,
      body: rich,
      plainText: rich.kovalo_ios_fallback_text ?? '',
      sentAt: new Date().toISOString(),
      editedAt: null,
      reactions: new Map(),
      replies: [],
      threadId: null,
      threadReadBy: new Map(),
    };
    // Editing, deleting and reacting find the message through this map, replies included.
    community.messages.set(row.id, row);
    // A reply goes only into its parent's replies and never into the room's list. The first reply
    // gives the parent a threadId, which later ones keep.
    if (parent) {
      parent.replies.push(row);
      parent.threadId ??= world.nextId();
      parent.threadReadBy.set(member.id, row.id);
    } else {
      room.messages.push(row);
      // Writers have read up to their own message, so their mark moves along, as it does for the
      // thread above. The writer must be a participant of the room here.
      room.participants.get(member.id)!.lastReadId = row.id;
    }
    announceMessage(inRoom, room, row, parent);
    return messageAnswer(inRoom, room, row);
  });

  routes.patch(`${path}/:messageId`, (call) => {
    const inRoom = roomCall(call);
    const row = find(inRoom);
    // Only the writer may edit. The admins and moderators who may delete a message have no such
    // right here.
    if (row.memberId !== inRoom.member.id) throw forbidden();
    const body = read(inRoom);
    // The row is changed in place, so the map and the list that both hold it show the new text
    // together.
    Object.assign(row, {
      body,
      plainText: body.kovalo_ios_fallback_text,
      editedAt: new Date().toISOString(),
    });
    return messageAnswer(inRoom, inRoom.room, row);
  });

  routes.delete(`${path}/:messageId`, (call) => {
    const inRoom = roomCall(call);
    const { world, community, member, room } = inRoom;
    const row = find(inRoom);
    const own = room.participants.get(member.id)!;
    // Either the role in the community or a role in this very room is enough to delete messages of
    // others.
    const mayDelete = member.roles.admin || own.isAdmin || own.isModerator;
    if (row.memberId !== member.id && !mayDelete) throw forbidden();
    community.messages.delete(row.id);
    const parent = row.parentId === null ? undefined : community.messages.get(row.parentId);
    // The list is chosen by the same rule as in posting: a reply leaves its parent's replies, any
    // other message the room's list.
    const list = parent?.replies ?? room.messages;
    list.splice(list.indexOf(row), 1);
    // A pin must not point to a message that is gone.
    if (room.pinnedMessageId === row.id) room.pinnedMessageId = null;
    // The first function picks the receivers and the second builds the event for each. This runs
    // after the removal, so the parent is drawn from its shortened replies.
    broadcast(
      world,
      (to) => to.roomUuid === room.uuid,
      (to) => ({
        event: 'deletedMessage',
        id: row.id,
        parent_message: parent && messageAnswer({ ...to, world }, room, parent),
      }),
    );
    return { success: true };
  });
}

/**
 * Reaches those connected to this room, and participants who listen on the ChatRoomChannel without
 * having the room open. Spreading the receiver into the call makes messageAnswer draw the row for
 * that member and not for the writer. The count of replies stays undefined when there is no
 * parent.
 */
function announceMessage(call: MemberCall, room: RoomRow, row: MessageRow, parent?: MessageRow) {
  const { world, community, member } = call;
  broadcast(
    world,
    (to) =>
      to.roomUuid === room.uuid ||
      (to.channel === 'ChatRoomChannel' && room.participants.has(to.member.id)),
    (to) => ({
      event: 'newMessage',
      json_message: {
        ...messageAnswer({ ...to, world }, room, row),
        chat_thread_replies_count: parent?.replies.length,
      },
    }),
  );
  for (const memberId of mentionedIds(row.body.body ?? undefined)) {
    notify(world, community, {
      memberId,
      actorId: member.id,
      action: 'mention',
      displayAction: 'mentioned you in',
      notifiableType: 'ChatRoomMessage',
      notifiable: { id: row.id, parent_message_id: row.parentId },
      title: room.name || 'a message',
      spaceId: room.spaceId ?? null,
      url: `http://${community.host}/messages/${room.uuid}#message_${row.id}`,
    });
  }
}

function reactionRoutes(routes: Api['member']) {
  const path = '/v3/community/:communityId/reactions';
  // The message is named in the body here, not in the path.
  const find = ({ community, body }: MemberCall) =>
    found(community.messages.get(Number(body.chat_room_message)));
  routes.post(path, (call) => {
    const { reactions } = find(call);
    const emoji = String(call.body.emoji);
    // The member is taken out and added at the end, so a repeated reaction is counted once but
    // moves: with 4, 7 and 9 in the list, 7 reacting again gives 4, 9, 7.
    const others = (reactions.get(emoji) ?? []).filter((id) => id !== call.member.id);
    reactions.set(emoji, [...others, call.member.id]);
    return { reaction: { emoji } };
  });
  routes.delete(path, (call) => {
    const { reactions } = find(call);
    const emoji = String(call.body.emoji);
    const others = (reactions.get(emoji) ?? []).filter((id) => id !== call.member.id);
    // An emoji without members is dropped altogether, so the map holds no empty lists after a
    // removal.
    if (others.length) reactions.set(emoji, others);
    else reactions.delete(emoji);
  });
  routes.get(`${path}/community_members_by_reaction`, (call) => {
    const { community, query } = call;
    const message = found(community.messages.get(Number(query.chat_room_message)));
    const ids = message.reactions.get(query.emoji ?? '') ?? [];
    // The first page is asked for by a word, each later one by the last member of the one before.
    const start = ids.indexOf(Number(query.page)) + 1;
    // With ids 4, 7, 9, 12 and two per page, a word is not a number and isn't found, so start is 0
    // and shows 4 and 7. Asking for page 7 then gives start 2 and shows 9 and 12, with no next
    // page as 2 + 2 is not below 4.
    const shown = ids.slice(start, start + Number(query.per_page));
    return {
      records: shown.map((id) => memberSummary(call, id)),
      count: ids.length,
      first_id: shown[0] ?? null,
      last_id: shown.at(-1) ?? null,
      has_previous_page: start > 0,
      has_next_page: start + shown.length < ids.length,
    };
  });
}
