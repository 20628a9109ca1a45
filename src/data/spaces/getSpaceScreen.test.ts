/*
 * Checks which screen and parameters each type of space leads to. Types match by exact case, and
 * `toString`, which every object literal inherits, must not pass for a known type.
 */
import { getSpaceScreenBySpace } from './getSpaceScreen';
import type { SpaceType } from './records';

test.each([
  ['course', { screen: 'CourseScreen', params: { courseId: 12, isMember: false } }],
  ['image', { screen: 'ImageSpaceScreen', params: { spaceId: 12 } }],
  ['basic', { screen: 'BasicSpaceScreen', params: { spaceId: 12 } }],
  ['Basic', { screen: 'SpaceNotFoundScreen' }],
  ['toString', { screen: 'SpaceNotFoundScreen' }],
  [undefined, { screen: 'SpaceNotFoundScreen' }],
])('a space of type %s', (type, target) => {
  const space = { id: 12, space_type: type as SpaceType, is_member: false };
  expect(getSpaceScreenBySpace(space)).toEqual(target);
});
