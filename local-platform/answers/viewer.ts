import type { CommunityState, Member, World } from '../world/types';

/** Who asks: what is liked, joined or unread depends on it. */
export type Viewer = { world: World; community: CommunityState; member: Member };
