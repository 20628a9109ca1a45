import type { CommunityState, Member, World } from './types';

export function memberOf(community: CommunityState, userId: number): Member | undefined {
  for (const member of community.members.values()) if (member.userId === userId) return member;
  return undefined;
}

export const personByEmail = (world: World, email: string) =>
  world.people.find((person) => person.email === email.trim().toLowerCase());
