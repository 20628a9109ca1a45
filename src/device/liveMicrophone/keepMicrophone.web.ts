import type { KeepMicrophone } from './types';

/** A browser decides by itself. */
export const keepMicrophone: KeepMicrophone = () => () => {};
