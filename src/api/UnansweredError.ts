/** No answer of the platform came: nobody here knows whether it has done what it was asked for. */
export class UnansweredError extends Error {
  constructor(
    message: string,
    /** That of what came in place of an answer, such as a gateway's page. */
    readonly status?: number,
  ) {
    super(message);
  }
}

/** The time for the answer is over. */
export class LateError extends UnansweredError {}
