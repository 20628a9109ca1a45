/*
 * Turns a space into the screen that shows it and the parameters of that screen. The choice itself
 * needs only a space at hand; when just the ids are known, the space is requested first and then
 * goes through the same choice.
 */
import { fetchRequest } from '@/api/fetchRequest';
import { hasId } from '@/api/isAnswer';
import { getSpaceUrl } from '@/api/urls/spaces';
import type { SharedRoutes, Target } from '@/routes/routes';

import type { Space, SpaceType } from './records';

type SpaceScreen =
  | 'CourseScreen'
  | 'EventSpaceScreen'
  | 'ImageSpaceScreen'
  | 'MembersSpaceScreen'
  | 'ChatSpaceScreen'
  | 'BasicSpaceScreen'
  | 'SpaceNotFoundScreen';

/** Where a space opens. */
export type SpaceScreenTarget = Target<Pick<SharedRoutes, SpaceScreen>>;

/**
 * Courses are absent because their screen takes other parameters. A type added to `SpaceType`
 * without an entry here fails to compile.
 */
const screens = {
  event: 'EventSpaceScreen',
  image: 'ImageSpaceScreen',
  members: 'MembersSpaceScreen',
  chat: 'ChatSpaceScreen',
  basic: 'BasicSpaceScreen',
} as const satisfies Record<Exclude<SpaceType, 'course'>, SpaceScreen>;

export function getSpaceScreenBySpace({
  id,
  space_type,
  is_member,
}: Pick<Space, 'id' | 'space_type' | 'is_member'>): SpaceScreenTarget {
  // Handled before the lookup, which would find no entry for a course and answer
  // `SpaceNotFoundScreen`.
  if (space_type === 'course') {
    return { screen: 'CourseScreen', params: { courseId: id, isMember: is_member } };
  }
  // A type that this release doesn't know may arrive as well.
  if (!Object.hasOwn(screens, space_type ?? '')) return { screen: 'SpaceNotFoundScreen' };
  return { screen: screens[space_type], params: { spaceId: id } };
}

/** Asks the server every time; fails with the request's error. */
export async function getSpaceScreenBySpaceId(
  spaceId: number | string,
  communityId: number | string,
): Promise<SpaceScreenTarget> {
  const url = getSpaceUrl({ communityId: Number(communityId), spaceId });
  return getSpaceScreenBySpace(await fetchRequest<Space>(url, { isAnswer: hasId }, true));
}
