/** No answer of the platform came: nobody here knows whether it has done what it was asked for. */
export class UnansweredError extends Error {}

/** The time for the answer is over. */
export class LateError extends UnansweredError {}
