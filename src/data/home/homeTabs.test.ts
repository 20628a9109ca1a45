import { getMemberHomeTabs } from './homeTabs';

test.each([
  [['events'], [{ key: 'events', kind: 'events', name: 'Events' }]],
  [[{ id: 7, kind: 'courses', name: '' }], [{ key: '7', kind: 'courses', name: 'Courses' }]],
  [[{ id: 'x', kind: 'feed', name: 'News' }], [{ key: 'x', kind: 'feed', name: 'News' }]],
  [['wall', null], [{ key: 'wall', kind: 'wall', name: 'wall' }]],
  [undefined, []],
  [{}, []],
])('the segments %j give the tabs %j', (segments, tabs) => {
  expect(getMemberHomeTabs(segments)).toEqual(tabs);
});
