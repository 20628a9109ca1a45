import { pageAround } from '../../../local-platform/server/paging';
import {
  joinHeldPages,
  noteGap,
  roomPaging,
  threadPaging,
  type CachedMessages,
} from './messagePaging';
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

const refetch = (held: CachedMessages, server: Server) =>
  joinHeldPages(held, { pages: [server(held.pageParams[0] as number)], pageParams: [undefined] });

test('a refetch brings new messages and takes deleted ones out, and keeps what was read back', () => {
  const held = load(answerFrom(numbers(200)), roomPaging, 3);
  const [oldest = 0] = [...idsOf(held)].toSorted((a, b) => a - b);
  const later = numbers(220).filter(({ id }) => id !== 195);

  const joined = refetch(refetch(held, answerFrom(later)), answerFrom(later));
  expect([...idsOf(joined)].toSorted((a, b) => a - b)).toEqual(
    later.map(({ id }) => id).filter((id) => id >= oldest),
  );
  expect(roomPaging.getNextPageParam(joined.pages.at(-1)!)).toBe(oldest);
});

test('where more messages came than a refetch brings, the list begins anew, without a hole', () => {
  const held = load(answerFrom(numbers(200)), roomPaging, 3);
  const joined = refetch(held, answerFrom(numbers(300)));
  expect(joined.pages).toEqual([answerFrom(numbers(300))()]);
});

test('messages that came live after a gap do not hide it', () => {
  const later = numbers(240);
  const held = noteGap(load(answerFrom(numbers(200)), roomPaging, 2))!;
  const [first, ...others] = held.pages;
  const live = later.slice(206).toReversed();
  const pages = [{ ...first!, records: [...live, ...first!.records] }, ...others];
  // The line may be cut more than once.
  const joined = refetch(noteGap({ ...held, pages })!, answerFrom(later));
  expect(joined.pages).toEqual([answerFrom(later)()]);
});

test('a list opened further up asks for the newest messages once it has reached them', () => {
  const server = answerFrom(numbers(100));
  const opened: CachedMessages = { pages: [server(50)], pageParams: [50] };
  expect(refetch(opened, server)).toEqual(opened);
  const newer = server(roomPaging.getPreviousPageParam(opened.pages[0]!));
  const readOn = joinHeldPages(opened, {
    pages: [newer, ...opened.pages],
    pageParams: [newer.last_id, 50],
  });
  expect(idsOf(refetch(readOn, answerFrom(numbers(125)))).size).toBe(125 - 19);
});
