import type { SpaceDisplayView } from '@/data/spaces/records';

/** How a list wants its posts drawn: a space's own setting, or one of the home screen's. */
export type DisplayView = SpaceDisplayView | 'thumbnail' | 'home-feed';
