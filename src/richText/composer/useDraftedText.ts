import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';

import type { Draft } from '@/data/drafts/records';
import { changeDraft, followDraft, getDraft } from '@/data/drafts/store';
import { writeOver } from '@/data/drafts/writeOver';

import type { EditorHandle, EditorHtml } from './editorTypes';

/**
 * Syncs an editor with the draft of its place, without a render for each letter. When the place is
 * open twice, only the editor in front is synced; the other catches up when it comes to the front.
 */
export function useDraftedText(
  editor: RefObject<EditorHandle | null>,
  place: string,
  isEditorThere: boolean,
) {
  const isInFront = useIsFocused();

  /** What the field and the draft last had in common. */
  const sharedText = useRef<EditorHtml>('');

  const show = useEffectEvent((draft: Draft) => {
    // Moved from a place that is gone. The field keeps its words until its screen has closed.
    if (getDraft(place) !== draft) return;
    sharedText.current = draft.text;
    if (draft.text !== editor.current?.getContentHTML()) editor.current?.setContentHTML(draft.text);
  });
  useEffect(() => {
    const draft = getDraft(place);
    if (!isInFront || !isEditorThere || !draft) return;
    show(draft);
    return followDraft(place, (changed) => show(changed));
  }, [place, isInFront, isEditorThere]);

  return (html: EditorHtml, isTyped: boolean) => {
    const former = sharedText.current;
    sharedText.current = html;
    changeDraft(place, writeOver(former, html, isTyped));
  };
}
