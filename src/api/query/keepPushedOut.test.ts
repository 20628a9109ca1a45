import { keepPushedOut } from './keepPushedOut';

const list = (...pages: number[][]) => ({
  pages: pages.map((ids, index) => ({
    records: ids.map((id) => ({ id })),
    page: index + 1,
    has_next_page: true,
  })),
  pageParams: pages.map((_, index) => index + 1),
});
const held = list([5, 4], [3, 2]);

test.each([
  ['a new entry', list([6, 5], [4, 3]), [6, 5, 4, 3, 2]],
  ['a deleted entry', list([5, 3], [2, 1]), [5, 3, 2, 1]],
  ['an entry that moved up', list([2, 5], [4, 3]), [2, 5, 4, 3]],
  ['only new entries', list([9, 8], [7, 6]), [9, 8, 7, 6]],
  ['one more page', list([5, 4], [3, 2], [1]), [5, 4, 3, 2, 1]],
  [
    'the end of the list',
    { ...list([6, 5]), pages: [{ records: [{ id: 6 }], page: 1, has_next_page: false }] },
    [6],
  ],
  // The cache is patched with the entries that it holds.
  [
    'a last entry taken out by hand',
    {
      ...held,
      pages: [held.pages[0]!, { ...held.pages[1]!, records: [held.pages[1]!.records[0]!] }],
    },
    [5, 4, 3],
  ],
])('a list after %s', (_case, answer, ids) => {
  const { pages } = keepPushedOut(held, answer);
  expect(pages.flatMap(({ records }) => records.map(({ id }) => id))).toEqual(ids);
});
