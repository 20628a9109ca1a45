/** The platform understood the request and said no: asking again changes nothing. */
export class RefusedError extends Error {}
