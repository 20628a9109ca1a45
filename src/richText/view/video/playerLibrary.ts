import script from 'video.js/dist/video.min.js' with { type: 'text' };

import styles from 'video.js/dist/video-js.min.css' with { type: 'text' };

/** Plays streams in a web page. Large: import this file only when such a video is shown. */
export const playerLibrary = { script, styles };

export type PlayerLibrary = typeof playerLibrary;
