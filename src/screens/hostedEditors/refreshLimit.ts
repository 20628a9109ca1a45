/**
 * How long a saved text waits for its screen to be up to date. Whoever sees the editor any longer
 * takes the text for unsaved, and sends it again.
 */
export const REFRESH_LIMIT_MS = 3000;
