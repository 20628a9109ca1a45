import type { HomeTabPageMeta } from '@/data/session/brandedRecords';

import { getBrandedHomeTabs, getCustomTabName, getMemberHomeTabs } from './homeTabs';

test.each([
  [['events'], [{ key: 'events', kind: 'events', name: 'Events' }]],
  [[{ id: 7, kind: 'courses', name: '' }], [{ key: '7', kind: 'courses', name: 'Courses' }]],
  [[{ id: 'x', kind: 'feed', name: 'News' }], [{ key: 'x', kind: 'feed', name: 'News' }]],
  [['wall', null], [{ key: 'wall', kind: 'wall', name: 'wall' }]],
  [[{ id: 1, kind: 'feed', name: 2026 }], [{ key: '1', kind: 'feed', name: '2026' }]],
  [[{ id: 1, kind: null }, {}], []],
  [undefined, []],
  [{}, []],
])('the segments %j give the tabs %j', (segments, tabs) => {
  expect(getMemberHomeTabs(segments)).toEqual(tabs);
});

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
