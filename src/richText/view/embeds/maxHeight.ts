/**
 * A page of another site that wants to be higher than some phone screens scrolls inside its place: what
 * stands below it has to stay within reach.
 */
export const MAX_EMBED_HEIGHT = 3000;

export const limitHeight = (height: number) => Math.min(height, MAX_EMBED_HEIGHT);
