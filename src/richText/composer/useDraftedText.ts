import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useEffect, useEffectEvent } from 'react';

import { type } from '@/data/drafts/changes';
import type { Draft } from '@/data/drafts/records';
import { changeDraft, followDraft, getDraft } from '@/data/drafts/store';

import type { EditorHandle, EditorHtml } from './editorTypes';

/**
 * Keeps an editor and the draft of its place in step, without drawing anything for a letter. The same
 * place may be open twice: only the editor in front follows, and catches up when it comes there.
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
    const { cameBack: former = '', text: written = '' } = before ?? {};
    const above = written.startsWith(former) ? former : '';
    const returned = cameBack.slice(above.length);
    const isPutAbove = written && returned && text === cameBack + written.slice(above.length);
    if (!shown || !isPutAbove) return editor.current?.setContentHTML(text);
    // The editor may be a letter ahead: what has come back is put in above that.
    editor.current?.putBefore(returned, above.split('</div>').length - 1);
  });
  useEffect(() => {
    const draft = getDraft(place);
    if (!isInFront || !isEditorThere || !draft) return;
    show(draft);
    return followDraft(place, (changed, before) => show(changed, before));
  }, [place, isInFront, isEditorThere]);

  return (html: EditorHtml, isTyped: boolean) => {
    // What the app has put in is in the draft already, and by now the draft may have gone on.
    if (isTyped) changeDraft(place, type(html));
    else if (isInFront) changeDraft(place, (draft) => ({ ...draft, text: html }));
  };
}
