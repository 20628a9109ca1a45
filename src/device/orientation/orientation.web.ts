/** A browser window turns by itself; asking for it fails outside full screen. */
export const unlockOrientation = async () => {};
