/**
 * Lets a page go on listening while the phone is locked or shows another app, once the member has
 * allowed the microphone. Gives the way to stop.
 */
export type KeepMicrophone = () => () => void;
