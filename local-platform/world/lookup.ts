/*
 * Finds members and people, passing over deleted members, whose rows stay in the map.
 */
import type { CommunityState, Member, World } from './types';

/**
 * The map is keyed by member id, so a user id needs a walk through it.
 */
export function memberOf(community: CommunityState, userId: number): Member | undefined {
  for (const member of community.members.values()) {
    if (member.userId === userId && member.state !== 'deleted') return member;
  }
  return undefined;
}

/** A member whom one may visit or write to. */
export function memberById(community: CommunityState, id: number): Member | undefined {
  const member = community.members.get(id);
  return member?.state === 'deleted' ? undefined : member;
}

/**
 * Only the given address is trimmed and lower-cased; stored ones must be lower case already.
 */
export const personByEmail = (world: World, email: string) =>
  world.people.find((person) => person.email === email.trim().toLowerCase());
