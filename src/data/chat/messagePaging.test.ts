import { pageAround } from '../../../local-platform/server/paging';
import { keepOldest, roomPaging, threadPaging, type CachedMessages } from './messagePaging';
import type { ChatRoomMessage } from './records';

const numbers = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ id: index + 1 }) as ChatRoomMessage);

type Server = (anchor?: number) => CachedMessages['pages'][number];

const answerFrom =
  (messages: ChatRoomMessage[]): Server =>
  (anchor) =>
    pageAround(messages, { id: String(anchor ?? '') }, (message) => message);

/** As the query does it: each further page at the anchor that the ones before it give. */
function load(server: Server, { getNextPageParam }: typeof threadPaging, most = 100) {
  const data: CachedMessages = { pages: [server()], pageParams: [undefined] };
  while (data.pages.length < most) {
    const anchor = getNextPageParam(data.pages.at(-1)!, data.pages);
    if (!anchor) break;
    data.pages.push(server(anchor));
    data.pageParams.push(anchor);
  }
  return data;
}

const idsOf = ({ pages }: CachedMessages) =>
  new Set(pages.flatMap(({ records }) => records.map(({ id }) => id)));

test.each([0, 1, 60, 61, 500])('a thread of %i replies loads to its end and stops', (count) => {
  const replies = numbers(count);
  const fromNewest = answerFrom(replies);
  const fromOldest: Server = (anchor) => fromNewest(anchor ?? 1);
  for (const server of [fromNewest, fromOldest]) {
    const data = load(server, threadPaging);
    expect(idsOf(data).size).toBe(count);
    expect(new Set(data.pageParams).size).toBe(data.pages.length);
  }
});

test('a refetched room keeps the messages that its pages reach no more', () => {
  const held = load(answerFrom(numbers(200)), roomPaging, 3);
  const later = load(answerFrom(numbers(220)), roomPaging, 3);
  const [oldest] = [...idsOf(held)].toSorted((a, b) => a - b);
  const kept = keepOldest(held, later);
  expect(idsOf(kept).size).toBe(220 - oldest! + 1);
  expect(roomPaging.getNextPageParam(kept.pages.at(-1)!)).toBe(oldest);
});

test('a room that more came into than is fetched begins anew, without a hole', () => {
  const held = load(answerFrom(numbers(200)), roomPaging, 1);
  const later = load(answerFrom(numbers(300)), roomPaging, 1);
  expect(keepOldest(held, later)).toBe(later);
});
