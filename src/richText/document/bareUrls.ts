type BareUrl = { start: number; end: number };

/** Nothing on the line up to these is bare: it stands in a link's value or an anchor's text. */
const linkMarks = ['a>', 'href=', 'src='];

const hostAndPath = /[\w./-]+/g;
/** Up to the last label of two letters or more; addresses without one are no addresses. */
const upToLastLabel = /^.*\.[a-z]{2}/i;
const restOfAddress = /[\w/?=&#-]*/y;

function findEnd(line: string, run: string, start: number) {
  let address = upToLastLabel.exec(run)?.[0];
  while (address) {
    const shortestEnd = start + address.length;
    restOfAddress.lastIndex = shortestEnd;
    const longestEnd = shortestEnd + (restOfAddress.exec(line)?.[0].length ?? 0);
    const isQuoted = line[longestEnd] === '"' || line[longestEnd] === "'";
    const end = isQuoted ? longestEnd - 1 : longestEnd;
    if (end >= shortestEnd) return end;
    address = upToLastLabel.exec(address.slice(0, -3))?.[0];
  }
  return undefined;
}

function findInLine(line: string) {
  const lastMark = Math.max(...linkMarks.map((mark) => line.lastIndexOf(mark)));
  const urls: BareUrl[] = [];
  let from = 0;
  hostAndPath.lastIndex = 0;
  for (let run = hostAndPath.exec(line); run; run = hostAndPath.exec(line)) {
    const end = findEnd(line, run[0], run.index);
    if (end === undefined || end <= lastMark) continue;
    const scheme = run[0].startsWith('//')
      ? /https?:$/.exec(line.slice(Math.max(from, run.index - 6), run.index))?.[0]
      : undefined;
    urls.push({ start: run.index - (scheme?.length ?? 0), end });
    from = end;
    hostAndPath.lastIndex = end;
  }
  return urls;
}

/**
 * Web addresses that stand in HTML as plain text. Every letter is looked at a fixed number of
 * times: anybody can post a word of 100,000 letters.
 */
export function findBareUrls(html: string): BareUrl[] {
  let offset = 0;
  return html.split(/[\n\r\u2028\u2029]/).flatMap((line) => {
    const lineStart = offset;
    offset += line.length + 1;
    return findInLine(line).map(({ start, end }) => ({
      start: start + lineStart,
      end: end + lineStart,
    }));
  });
}
