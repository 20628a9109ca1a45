/** While the platform is down a list arrives as an empty record. */
export const asList = <T>(answer: T[] | null | undefined): T[] =>
  Array.isArray(answer) ? answer : [];
