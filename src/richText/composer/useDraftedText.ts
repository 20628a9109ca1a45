import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useEffect, useEffectEvent } from 'react';

import { noteShown, type } from '@/data/drafts/changes';
import type { Draft } from '@/data/drafts/records';
import { changeDraft, followDraft, getDraft } from '@/data/drafts/store';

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

  const show = useEffectEvent(({ text, cameBack = '' }: Draft, before?: Draft) => {
    const shown = editor.current?.getContentHTML();
    if (text === (shown ?? '')) return;
    const written = before?.text ?? '';
    // What was put into the text, if anything, is the end of what has come back.
    const start = cameBack.length - (text.length - written.length);
    const [above, below] = [text.slice(0, start), text.slice(cameBack.length)];
    const isAdded = start >= 0 && start < cameBack.length && above + below === written;
    if (!shown || !written || !isAdded) return editor.current?.setContentHTML(text);
    // The editor may be a letter ahead of the draft, so the returned text is inserted above and
    // doesn't replace anything.
    editor.current?.putBefore(cameBack.slice(start), above.split('</div>').length - 1);
  });
  useEffect(() => {
    const draft = getDraft(place);
    if (!isInFront || !isEditorThere || !draft) return;
    show(draft);
    return followDraft(place, (changed, before) => show(changed, before));
  }, [place, isInFront, isEditorThere]);

  return (html: EditorHtml, isTyped: boolean) => {
    if (isTyped) changeDraft(place, type(html));
    // Put in by the app: behind another screen the draft may have gone on since.
    else if (isInFront) changeDraft(place, noteShown(html));
  };
}
