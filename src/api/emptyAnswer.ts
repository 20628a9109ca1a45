/** Stands for the answer to a read while the platform is down; known by its identity. */
export const EMPTY_ANSWER = Object.freeze({});
