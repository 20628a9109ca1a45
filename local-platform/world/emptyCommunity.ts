/*
 * Gives a community its identity and new, empty collections at each call, so that no two share a
 * list; "makers" in the world at "localhost:4000" gets the host "makers.localhost:4000".
 */
import type { CommunityState, World } from './types';

type Identity = Pick<CommunityState, 'id' | 'slug' | 'name' | 'appId' | 'brandColor'>;

export const emptyCommunity = (world: World, identity: Identity): CommunityState => ({
  ...identity,
  host: `${identity.slug}.${world.host}`,
  members: new Map(),
  tags: [],
  spaces: [],
  topics: [],
  links: [],
  posts: [],
  comments: [],
  polls: [],
  rooms: [],
  messages: new Map(),
  liveRooms: [],
  agents: [],
  agentChats: [],
  lessons: [],
  sections: [],
  quizAttempts: [],
  notifications: [],
  bookmarks: [],
  reports: [],
  invitations: new Map(),
  preferences: new Map(),
});
