import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { EMPTY_DRAFT, type PostDraft, usePostDraft } from '@/data/posts/PostDraftContext';
import { useAppState } from '@/device/appState/useAppState';

const hasWords = ({ postName, postBody }: PostDraft) => `${postName}${postBody}`.trim() !== '';

/**
 * What is written in the form: the draft that is kept on the device, and what has changed since. It
 * is saved whenever the member pauses: when a field loses its focus, which the form tells, and when
 * the member leaves the form or the app.
 */
export function useDraftedPost() {
  const { postDraft, setPostDraft, dropSentDraft } = usePostDraft();
  const [unsaved, setUnsaved] = useState<Partial<PostDraft>>({});
  const isPublished = useRef(false);
  // A space that was chosen for nothing would take the next post away from where it is begun.
  const draft = postDraft && hasWords(postDraft) ? postDraft : EMPTY_DRAFT;
  const post = { ...draft, ...unsaved };

  const save = (changes?: Partial<PostDraft>) => {
    const hasChanged = Object.keys({ ...unsaved, ...changes }).length > 0;
    // A field also loses its focus when the form goes away because its post is out.
    if (!hasChanged || isPublished.current) return;
    const written = { ...post, ...changes };
    setPostDraft(written);
    setUnsaved(hasWords(written) ? {} : written);
  };
  /** Keeps the draft until `send` has brought the post to the platform. */
  const publish = async <Answer>(send: () => Promise<Answer>) => {
    save();
    const answer = await send();
    isPublished.current = true;
    dropSentDraft(post);
    setUnsaved({});
    return answer;
  };

  useAppState((isActive) => {
    if (!isActive) save();
  });
  const saveOnLeaving = useEffectEvent(() => save());
  useEffect(() => () => saveOnLeaving(), []);

  return {
    post,
    change: (changes: Partial<PostDraft>) => setUnsaved((before) => ({ ...before, ...changes })),
    save,
    publish,
  };
}
