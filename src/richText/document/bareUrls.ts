/**
 * A web address, or a word without one. That is taken whole: anybody can post a word of 100,000
 * letters, and from each of them it would be tried anew.
 */
const addressOrWord =
  /((?:https?:\/\/)?[\w./-]*\.[a-z]{2,3}[\w/?=&#-]*(?!["']))|[\w./-]+?(?=https?:\/\/|[^\w./-]|$)/gi;

/** Nothing on a line up to these is bare: it stands in a link's value or an anchor's text. */
const marks = ['a>', 'href=', 'src='];

/** Web addresses that stand in HTML as plain text. */
export function findBareUrls(html: string) {
  const urls: { start: number; end: number }[] = [];
  for (const { 0: line, index: lineStart } of html.matchAll(/.+/g)) {
    const lastMark = Math.max(...marks.map((mark) => line.lastIndexOf(mark)));
    addressOrWord.lastIndex = 0;
    for (let found = addressOrWord.exec(line); found; found = addressOrWord.exec(line)) {
      const [, url] = found;
      const end = addressOrWord.lastIndex;
      if (url && end > lastMark)
        urls.push({ start: lineStart + found.index, end: lineStart + end });
      // The query may hold another one, which reaches further.
      else if (url) addressOrWord.lastIndex = found.index + url.search(/[?=&#]|(?:https?)?$/);
    }
  }
  return urls;
}
