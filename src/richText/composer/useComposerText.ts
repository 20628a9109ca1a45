import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';

import { isBlank as isBlankText } from './chips/plainText';
import { getDraftText, setDraftText } from './drafts';
import type { EditorHandle, EditorHtml } from './editorTypes';
import { putAbove } from './putAbove';

/**
 * The text of a composer, kept as a draft when there is a key for it. It stands in a ref: nothing
 * has to be drawn for a letter that the editor already shows.
 */
export function useComposerText(editor: RefObject<EditorHandle | null>, draftKey?: string) {
  const body = useRef<EditorHtml>('');
  const [isBlank, setIsBlank] = useState(true);
  const hasTyped = useRef(false);
  const draftReading = useRef<Promise<void>>(Promise.resolve());

  const hold = (html: EditorHtml) => {
    body.current = html;
    setIsBlank(isBlankText(html));
  };

  const keep = (html: EditorHtml) => {
    hold(html);
    if (draftKey) setDraftText(draftKey, html).catch(ignore);
  };

  const show = (html: EditorHtml) => {
    keep(html);
    editor.current?.setContentHTML(html);
  };

  const showDraft = useEffectEvent((draft: EditorHtml) => {
    if (draft === body.current) return;
    hold(draft);
    editor.current?.setContentHTML(draft);
  });
  // Another screen may have gone on with the same draft meanwhile.
  const isInFront = useIsFocused();
  useEffect(() => {
    if (!draftKey || !isInFront) return;
    let isOver = false;
    hasTyped.current = false;
    draftReading.current = getDraftText(draftKey).then((draft) => {
      if (!isOver && !hasTyped.current) showDraft(draft ?? '');
    }, ignore);
    return () => {
      isOver = true;
    };
  }, [draftKey, isInFront]);

  return {
    body,
    isBlank,
    show,
    /**
     * Puts a text in front of what is written, the draft included. Several come to stand in the order
     * in which they are put back.
     */
    putBefore: (html: EditorHtml) =>
      void draftReading.current.then(() => {
        if (!html) return;
        const { above, text } = putAbove(body.current, html, draftKey);
        keep(text);
        // The editor may be a letter ahead.
        editor.current?.putBefore(html, above.split('</div>').length - 1);
      }),
    keep,
    type(html: EditorHtml) {
      hasTyped.current = true;
      keep(html);
    },
  };
}

/** The text is still in the editor. */
const ignore = () => {};
