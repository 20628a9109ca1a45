import type {
  AgentChat,
  AgentChatMessage,
  AgentConversationStatus,
} from '../../src/data/chat/records';
import type { TipTapDoc } from '../../src/data/richText/records';
import { participantAnswer } from '../answers/chat';
import { richBody } from '../content/richBody';
import type { Api, MemberCall } from '../server/api';
import { broadcast, type CableEvent } from '../server/cable';
import { page } from '../server/paging';
import { found } from '../server/refusal';
import type { AgentChatRow } from '../world/types';

const BASE = '/v3/community/:communityId/community_inbox/chats';
const THINKS_FOR = 1_200;
const WORD_TAKES = 60;

export function agentRoutes({ member: routes }: Api) {
  const own = ({ community, member }: MemberCall) =>
    community.agentChats.filter(({ memberId }) => memberId === member.id);
  const find = (call: MemberCall) =>
    found(own(call).find(({ id }) => String(id) === call.params.chatId));

  routes.get('/v3/community/:communityId/search/community_bot/profiles', (call) => {
    const text = (call.query.search_text ?? '').toLowerCase();
    const agents = call.community.agents.filter(({ name }) => name.toLowerCase().includes(text));
    return page(agents, call.query, (agent) => agent);
  });

  routes.get(BASE, (call) => page(own(call).toReversed(), call.query, (chat) => draw(call, chat)));
  routes.get(`${BASE}/unread_member_chats_count`, (call) => ({
    count: own(call).filter(({ isUnread }) => isUnread).length,
  }));
  routes.post(BASE, (call) => {
    const { world, community, member, body } = call;
    const agentId = Number(body.community_bot_profile_id);
    found(community.agents.find(({ id }) => id === agentId));
    const chat: AgentChatRow = {
      id: world.nextId(),
      uuid: crypto.randomUUID(),
      agentId,
      memberId: member.id,
      isPaused: false,
      isUnread: false,
      messages: [],
    };
    community.agentChats.push(chat);
    return draw(call, chat);
  });
  routes.get(`${BASE}/:chatId`, (call) => draw(call, find(call)));
  routes.delete(`${BASE}/:chatId`, (call) => {
    call.community.agentChats.splice(call.community.agentChats.indexOf(find(call)), 1);
    return { success: true };
  });

  routes.get(`${BASE}/:chatId/messages`, (call) => {
    const chat = find(call);
    return page(chat.messages.toReversed(), call.query, (one) => drawMessage(call, chat, one));
  });
  routes.post(`${BASE}/:chatId/messages`, (call) => {
    const chat = find(call);
    const { body } = call.body.body as { body: TipTapDoc };
    const message = say(call, chat, body, false);
    tell(call, chat, { event: 'updateMessage', json_message: drawMessage(call, chat, message) });
    if (!chat.isPaused) void answer(call, chat);
    return drawMessage(call, chat, message);
  });
  routes.patch(`${BASE}/:chatId/mark_as_read`, (call) => {
    find(call).isUnread = false;
  });
  routes.patch(`${BASE}/:chatId/pause_ai`, (call) =>
    draw(call, Object.assign(find(call), { isPaused: true })),
  );
  routes.patch(`${BASE}/:chatId/resume_ai`, (call) =>
    draw(call, Object.assign(find(call), { isPaused: false })),
  );
}

type Message = AgentChatRow['messages'][number];

function say(call: MemberCall, chat: AgentChatRow, document: TipTapDoc, byAgent: boolean): Message {
  const { world, community } = call;
  const body = richBody(world, community, document);
  const message = { id: world.nextId(), byAgent, body, sentAt: new Date().toISOString() };
  chat.messages.push(message);
  return message;
}

const text = (value: string): TipTapDoc => ({
  type: 'doc',
  content: [{ type: 'paragraph', content: [{ type: 'text', text: value }] }],
});

/** Reaches all devices of the member whose chat it is. */
const tell = ({ world }: MemberCall, { memberId }: AgentChatRow, event: CableEvent) =>
  broadcast(
    world,
    (to) => to.channel === 'CommunityInbox::MobileMemberChannel' && to.member.id === memberId,
    () => event,
  );

/** Writes the answer piece by piece, as a model does. */
async function answer(call: MemberCall, chat: AgentChatRow) {
  const { world, community } = call;
  const asked = chat.messages.at(-1)?.body.kovalo_ios_fallback_text ?? '';
  const agent = community.agents.find(({ id }) => id === chat.agentId)!;
  const showTyping = (event: 'typing' | 'stopTyping') =>
    broadcast(
      world,
      (to) => to.roomUuid === chat.uuid,
      () => ({ event, chat_room_participant_name: agent.name }),
    );

  showTyping('typing');
  await pause(THINKS_FOR);
  showTyping('stopTyping');

  const reply = `You asked: “${asked}” The notice board has the details; ask Ana if it doesn’t.`;
  const message = say(call, chat, text(''), true);
  for (const { index, 0: word } of reply.matchAll(/\S+/g)) {
    message.body = richBody(world, community, text(reply.slice(0, index + word.length)));
    tell(call, chat, { event: 'updateMessage', json_message: drawMessage(call, chat, message) });
    await pause(WORD_TAKES);
  }
  message.sources = [{ title: 'Notice board', url: `http://${community.host}/c/notice-board` }];
  chat.isUnread = true;
  tell(call, chat, { event: 'updateMessage', json_message: drawMessage(call, chat, message) });
  tell(call, chat, { event: 'updateChat' });
}

const statusOf = ({ messages }: AgentChatRow): AgentConversationStatus => {
  if (messages.length < 30) return 'normal';
  return messages.length < 60 ? 'tooLong' : 'gettingTooLong';
};

const pause = (ms: number) =>
  new Promise<void>((resolve) => {
    setTimeout(resolve, ms).unref();
  });

function drawMessage(
  { community }: MemberCall,
  chat: AgentChatRow,
  message: Message,
): AgentChatMessage {
  const agent = community.agents.find(({ id }) => id === chat.agentId)!;
  const member = community.members.get(chat.memberId)!;
  return {
    id: message.id,
    body: message.body,
    ...(message.byAgent
      ? { community_bot_profile: { name: agent.name, avatar_url: agent.avatar_url } }
      : { community_member: { name: member.name, avatar_url: member.avatar } }),
    sources: message.sources,
    sent_at: message.sentAt,
    created_at: message.sentAt,
  };
}

function draw(call: MemberCall, chat: AgentChatRow): AgentChat {
  const agent = call.community.agents.find(({ id }) => id === chat.agentId)!;
  const last = chat.messages.at(-1);
  const participant = participantAnswer(call, {
    id: chat.id * 10,
    memberId: chat.memberId,
    isAdmin: false,
    isModerator: false,
    isMuted: false,
    pinnedAt: null,
    lastReadId: 0,
  });
  const plainText = last?.body.kovalo_ios_fallback_text ?? '';
  return {
    id: chat.id,
    uuid: chat.uuid,
    chat_room_name: agent.name,
    chat_room_participants_count: 2,
    current_participant: participant,
    other_participants_preview: [],
    community_bot_profile: agent,
    ai_snoozed: chat.isPaused,
    conversation_status: statusOf(chat),
    has_unread_messages_for_member: chat.isUnread,
    unread_messages_count: chat.isUnread ? 1 : 0,
    pinned_at: null,
    last_message: last
      ? {
          id: last.id,
          chat_room_id: chat.id,
          chat_room_uuid: chat.uuid,
          chat_room_participant_id: participant.id,
          body: plainText,
          plain_text_body: plainText,
          sender: last.byAgent ? { ...participant, name: agent.name } : participant,
          reactions: [],
          replies_count: 0,
          sent_at: last.sentAt,
          created_at: last.sentAt,
        }
      : null,
  };
}
