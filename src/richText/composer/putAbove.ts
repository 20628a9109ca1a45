import type { EditorHtml } from './editorTypes';

/** By the keys of their drafts, the texts that have come back and stand above what was written since. */
const cameBack = new Map<string | undefined, EditorHtml>();

/**
 * Puts a text that comes back above what is written, but below those that came back before it: their
 * order stays, also when the member has left or returned in between.
 */
export function putAbove(written: EditorHtml, html: EditorHtml, draftKey?: string) {
  const former = cameBack.get(draftKey) ?? '';
  const above = written.startsWith(former) ? former : '';
  cameBack.set(draftKey, above + html);
  return { above, text: above + html + written.slice(above.length) };
}
