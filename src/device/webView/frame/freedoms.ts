export const ABILITIES = 'autoplay; fullscreen; encrypted-media; picture-in-picture';

/** Everything but to put another page in place of the app. Frames inside have no more than this. */
export const FREEDOMS = `allow-scripts allow-same-origin allow-forms allow-modals allow-downloads allow-popups
  allow-popups-to-escape-sandbox allow-presentation allow-pointer-lock allow-orientation-lock
  allow-storage-access-by-user-activation`;
