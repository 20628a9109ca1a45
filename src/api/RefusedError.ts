/** The platform understood the request and said no: asking again changes nothing. */
export class RefusedError extends Error {}

/** What the request is about has been deleted, or never was. */
export class NotFoundError extends RefusedError {}

/** The platform doesn't know who asks: the session may have ended. */
export class UnauthenticatedError extends RefusedError {}
