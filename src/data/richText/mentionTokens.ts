/** A mention inside plain text: "{@}[name](id)". */
export interface MentionToken {
  name: string;
  id: string;
}

const OPENING = '{@}[';

/** Names have brackets of their own: "Ana [she]". Only an id or another token ends a name. */
const NAME_END = /\](?:\(|[^[\]]*\{@\})/g;

/**
 * The texts between the tokens and the tokens themselves, in order, without empty texts. Each
 * closing bracket is looked for once: a pattern would search the rest of the text again from every
 * opening that is never closed.
 */
export const splitAtMentionTokens = (text: string): (string | MentionToken)[] => {
  const parts: (string | MentionToken)[] = [];
  let written = 0;
  let nameEnd = -1;
  let start = text.indexOf(OPENING);
  while (start >= 0) {
    const nameStart = start + OPENING.length;
    if (nameEnd < nameStart) {
      NAME_END.lastIndex = nameStart;
      nameEnd = NAME_END.exec(text)?.index ?? -1;
    }
    if (nameEnd < 0) break;

    let next = nameStart;
    if (nameEnd > nameStart && text[nameEnd + 1] === '(') {
      const idStart = nameEnd + 2;
      const idEnd = text.indexOf(')', idStart);
      if (idEnd < 0) break;
      if (idEnd > idStart) {
        if (start > written) parts.push(text.slice(written, start));
        parts.push({ name: text.slice(nameStart, nameEnd), id: text.slice(idStart, idEnd) });
        written = next = idEnd + 1;
      }
    }
    start = text.indexOf(OPENING, next);
  }
  if (written < text.length) parts.push(text.slice(written));
  return parts;
};
