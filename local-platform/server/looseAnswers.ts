import type { FastifyInstance } from 'fastify';

import type { World } from '../world/types';

type Answer = Record<string, unknown>;

/** A platform that promises as little as the app may rely on. */
export const isLoose = ({ name }: World) => name.includes('loose');

/** A room's id is any text. */
export const nameRoom = (world: World, uuid: string) =>
  isLoose(world) ? `R${uuid.replaceAll('-', '').slice(20)}` : uuid;

/** What is said to a change whose answer nobody reads. */
const NOTHING: Record<string, string> = { POST: 'OK', PUT: ' ', PATCH: ' ', DELETE: '' };

/** Changes whose answer isn't read, beside those that tell nothing anyway. */
const UNREAD = [
  /^POST .*\/spaces\/:spaceId\/(join|leave)$/,
  /^POST .*\/(support_tickets|flagged_contents|community_member_bulk_invitations)$/,
  /^POST .*\/chats\/:chatId\/messages$/,
  /^DELETE .*\/(:chatId|:messageId|:participantId|deactivate)$/,
];

const isNothing = (value: unknown) => value === 0 || (Array.isArray(value) && value.length === 0);

/** An empty list becomes an empty record, too. */
const withoutNothing = (answer: Answer) =>
  Array.isArray(answer) && answer.length > 0
    ? answer
    : Object.fromEntries(Object.entries(answer).filter(([, value]) => !isNothing(value)));

const changeRecords =
  (change: (record: Answer) => Answer) =>
  ({ records, ...answer }: Answer) =>
    Array.isArray(records) ? { ...answer, records: records.map(change) } : change(answer);

/** Reads and the fields that they may lack, or have in another type; the first that fits counts. */
const READS: [route: RegExp, change: (answer: Answer) => Answer][] = [
  [/(_count|\/unread_chat_(rooms|threads)|\/live\/banners)$/, withoutNothing],
  [/\/me$/, (user) => ({ ...user, id: String(user.id) })],
  [
    /\/chats\/:chatId\/messages$/,
    changeRecords((message) => ({ ...message, created_at: undefined })),
  ],
  [/\/community_inbox\/chats\b/, changeRecords((chat) => ({ ...chat, uuid: undefined }))],
];

/** Answers requests to loose worlds in other ways than the routes do. */
export function answerLoosely(app: FastifyInstance) {
  app.addHook<Answer>(
    'preSerialization',
    async ({ world, method, routeOptions }, reply, answer) => {
      const { url = '' } = routeOptions;
      if (!isLoose(world) || !url.startsWith('/api/mobile/')) return answer;
      const say = (text: string) => {
        reply.type('text/plain').serializer(String);
        return text;
      };
      if (reply.statusCode >= 400) return say(String(answer.message));
      const route = `${method} ${url}`;
      const isUnread = Object.keys(answer).length === 0 || UNREAD.some((one) => one.test(route));
      if (method !== 'GET' && isUnread) return say(NOTHING[method] ?? '');
      const [, change] = READS.find(([one]) => one.test(url)) ?? [];
      return change ? change(answer) : answer;
    },
  );
}
