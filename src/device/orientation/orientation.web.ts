/** A browser window turns by itself, and refuses this outside full screen. */
export const unlockOrientation = async () => {};
