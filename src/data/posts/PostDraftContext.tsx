import { createContext, type ReactNode, useContext, useRef } from 'react';

import { usePersistentState } from '@/api/usePersistentState';

/** The unfinished post of the native post form. */
export type PostDraft = { postName: string; postBody: string; spaceId: string };

type PostDraftContextValue = {
  postDraft: PostDraft | null;
  setPostDraft: (value: PostDraft | null) => void;
  /** Empties the draft once `sent` is published, unless the member has begun another since. */
  dropSentDraft: (sent: PostDraft) => void;
};

export const EMPTY_DRAFT: PostDraft = { postName: '', postBody: '', spaceId: '' };

const PostDraftContext = createContext({} as PostDraftContextValue);

export const usePostDraft = () => useContext(PostDraftContext);

export function PostDraftProvider({ children }: { children: ReactNode }) {
  const [postDraft, keepDraft] = usePersistentState<PostDraft | null>('post-draft', null);
  // Who waits for an answer still sees the draft of the moment when the post went out.
  const written = useRef<PostDraft>(null);

  const setPostDraft = (draft: PostDraft | null) => {
    written.current = draft;
    keepDraft(draft);
  };
  const dropSentDraft = (sent: PostDraft) => {
    const { postName, postBody } = written.current ?? sent;
    if (postName === sent.postName && postBody === sent.postBody) setPostDraft(EMPTY_DRAFT);
  };

  return (
    <PostDraftContext value={{ postDraft, setPostDraft, dropSentDraft }}>
      {children}
    </PostDraftContext>
  );
}
