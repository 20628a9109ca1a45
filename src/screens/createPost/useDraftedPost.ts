import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { type PostDraft, usePostDraft } from '@/data/posts/PostDraftContext';
import { useAppState } from '@/device/appState/useAppState';

const NOTHING: PostDraft = { postName: '', postBody: '', spaceId: '' };

/**
 * What is written in the form. It is kept on the device whenever the member pauses: `save` belongs to
 * a field that loses its focus, and leaving the form or the app saves by itself.
 */
export function useDraftedPost() {
  const { postDraft, setPostDraft } = usePostDraft();
  const [post, setPost] = useState({ ...NOTHING, ...postDraft });
  const latest = useRef(post);
  const isPublished = useRef(false);

  const change = (changes: Partial<PostDraft>) => {
    latest.current = { ...latest.current, ...changes };
    setPost(latest.current);
  };
  const save = () => {
    // A field also loses its focus when the form goes away after the post was published.
    if (!isPublished.current) setPostDraft(latest.current);
  };
  /** For a post that the platform has taken. */
  const finish = () => {
    isPublished.current = true;
    setPost(NOTHING);
    setPostDraft(NOTHING);
  };

  useAppState((isActive) => !isActive && save());
  const saveOnLeaving = useEffectEvent(save);
  useEffect(() => () => saveOnLeaving(), []);

  return { post, change, save, finish };
}
