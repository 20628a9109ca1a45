/** The first words of a text, as many as fit. */
export const firstWords = (text: string, length: number) =>
  new RegExp(`^.{1,${length}}(?!\\S)`, 's').exec(text)?.[0] ?? text.slice(0, length);

/** Marks the first place of the part, which is in lower case, without regard to case. */
export function mark(text: string, part: string) {
  const at = part ? text.toLowerCase().indexOf(part) : -1;
  if (at < 0) return text;
  const end = at + part.length;
  return `${text.slice(0, at)}<mark>${text.slice(at, end)}</mark>${text.slice(end)}`;
}

/** The whole words around the first place of the part. */
export function excerpt(text: string, part: string) {
  const at = text.toLowerCase().indexOf(part);
  if (at < 0 || !part) return text;
  const start = text.slice(0, Math.max(0, at - 20)).search(/\S*$/);
  const end = at + part.length + 120;
  return text.slice(start, end) + /^\S*/.exec(text.slice(end))![0];
}
