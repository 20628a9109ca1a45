/*
 * Turns the sample descriptions into space rows, pushes them onto the community and hands them
 * back under their keys. Membership is worked out once, from the members who are active at the
 * time of the call, so people have to join first. A sample's only list narrows it to the people
 * named there.
 */
import type { CommunityState, SpaceRow } from '../world/types';
import type { SampleSpace } from './makers/spaces';
import { MAIL_DOMAIN } from './people';

/** Adds the sample spaces in their order and gives them by their sample names. */
export function addSpaces<Key extends string>(
  community: CommunityState,
  samples: Record<Key, SampleSpace>,
): Record<Key, SpaceRow> {
  const added = {} as Record<Key, SpaceRow>;
  for (const [key, { only, ...sample }] of Object.entries<SampleSpace>(samples)) {
    const members = [...community.members.values()].filter(
      (member) =>
        member.state === 'active' &&
        (!only || only.some((name) => member.email === `${name}@${MAIL_DOMAIN}`)),
    );
    // The id reads the list's length before the push: in community 2 with no spaces yet, the first
    // row gets 201 and the second 202. The sample is spread first so that the fields below it win.
    const space: SpaceRow = {
      ...sample,
      id: community.id * 100 + community.spaces.length + 1,
      memberIds: new Set(members.map(({ id }) => id)),
      readAt: new Map(),
      greetedIds: new Set(),
    };
    community.spaces.push(space);
    added[key as Key] = space;
  }
  return added;
}
