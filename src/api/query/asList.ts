/** An answer that is no list counts as empty, and an entry without a record is left out. */
export function asList<T>(answer: T[] | null | undefined): T[] {
  if (!Array.isArray(answer)) return [];
  // The same list as long as it is whole: who draws it compares.
  return answer.some(isNothing) ? answer.filter((entry) => !isNothing(entry)) : answer;
}

/** The same for what may still be on its way, which gives nothing. */
export const asAnsweredList = <T>(answer: T[] | null | undefined) =>
  answer === undefined ? undefined : asList(answer);

const isNothing = (entry: unknown) => entry === null || entry === undefined;
