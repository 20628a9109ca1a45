import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useEffect, useEffectEvent } from 'react';

import { noteShown, type } from '@/data/writing/changes';
import type { Draft } from '@/data/writing/records';
import { changeDraft, followDraft, getDraft } from '@/data/writing/store';
import { getShown } from '@/data/writing/written';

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

  const show = useEffectEvent((draft: Draft) => {
    const { text } = getShown(draft);
    if (text !== editor.current?.getContentHTML()) editor.current?.setContentHTML(text);
  });
  useEffect(() => {
    const draft = getDraft(place);
    if (!isInFront || !isEditorThere || !draft) return;
    show(draft);
    return followDraft(place, (changed) => show(changed));
  }, [place, isInFront, isEditorThere]);

  return (html: EditorHtml, isTyped: boolean) => {
    if (isTyped) changeDraft(place, type(html));
    // Put in by the app: behind another screen the draft may have gone on since.
    else if (isInFront) changeDraft(place, noteShown(html));
  };
}
