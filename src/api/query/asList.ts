/** An answer that is no list counts as empty. */
export const asList = <T>(answer: T[] | null | undefined): T[] =>
  Array.isArray(answer) ? answer : [];

/** The same for what may still be on its way, which gives nothing. */
export const asAnsweredList = <T>(answer: T[] | null | undefined) =>
  answer === undefined ? undefined : asList(answer);
