/** Enough to know a text by. */
const MAX_LENGTH = 120;

export const getBeginning = (text: string) =>
  text.length > MAX_LENGTH ? `${text.slice(0, MAX_LENGTH)}…` : text;
