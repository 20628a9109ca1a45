import type { HomeTabPageMeta } from '@/data/session/brandedRecords';

import { isValidUrl, parsePixelValue } from './customPages';
import { getBrandedHomeTabs, getCustomTabName } from './homeTabs';

const page = (meta: HomeTabPageMeta) => ({ content: { meta: { isInNav: true, ...meta } } });

test('home tabs come by order, then by page id; those without an order go last', () => {
  const tabs = getBrandedHomeTabs({
    b: page({ order: null }),
    '10': page({ order: 1, name: 'Ten', custom_name: 'Own ten' }),
    '2': page({ isDefaultPage: true }),
    '3': page({ order: 1, isDefaultPage: true, kind: 'feed' }),
    '4': page({ order: 0, isInNav: false }),
  });
  expect(tabs.map(({ id, kind, name }) => [id, kind, name])).toEqual([
    ['b', 'custom', 'custom'],
    ['3', 'feed', 'feed'],
    ['10', 'custom', 'Own ten'],
    ['2', 'custom', 'Custom Tab'],
  ]);
});

test.each([
  [{ isDefaultPage: true, tabKind: 'events', tabName: 'Dates', tabCustomName: 'Own' }, 'Dates'],
  [{ isDefaultPage: true, tabKind: 'events', tabName: '', tabCustomName: 'Own' }, 'Events'],
  [{ isDefaultPage: true, tabKind: 'custom', tabName: 'Page', tabCustomName: 'Own' }, 'Own'],
  [{ isDefaultPage: false, tabKind: 'events', tabName: 'Page' }, 'Page'],
  [{}, 'Custom'],
] as const)('%j is named %s', (names, expected) => {
  expect(getCustomTabName(names)).toBe(expected);
});

test.each([
  ['https://acme.example/path?q=1#part', true, true],
  ['https://acme.community', true, true],
  ['acme.example/path', false, true],
  ['42', false, false],
  ['https://acme.example/a b', false, false],
  ['ftp://acme.example', false, false],
  ['', false, false],
  [null, false, false],
])('%j is an address: %s; without a protocol: %s', (value, withProtocol, without) => {
  expect([isValidUrl(value), isValidUrl(value, false)]).toEqual([withProtocol, without]);
});

test.each([
  ['12px', 12],
  ['12.5px', 12],
  [' -8', -8],
  [8.5, 8.5],
  ['px', Number.NaN],
  [null, undefined],
])('%j is %s points', (value, expected) => {
  expect(parsePixelValue(value)).toBe(expected);
});
