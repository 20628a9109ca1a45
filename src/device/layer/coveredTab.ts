import type { CoveredTab } from './types';

/** A phone's navigator keeps them out of reach by itself. */
export const coveredTab: CoveredTab = undefined;
