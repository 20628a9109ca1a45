/*
 * Keeps the unfinished post in persistent state and shares it through a context. The form writes
 * it with `setPostDraft`, and `dropSentDraft` clears it after publishing.
 */
import { createContext, type ReactNode, useContext } from 'react';

import { usePersistentState } from '@/api/usePersistentState';

/** The unfinished post of the native post form. */
export type PostDraft = { postName: string; postBody: string; spaceId: string };

type PostDraftContextValue = {
  postDraft: PostDraft | null;
  setPostDraft: (value: PostDraft | null) => void;
  /** Empties the draft once `sent` is published, unless the member has begun another since. */
  dropSentDraft: (sent: PostDraft) => void;
};

export const POST_DRAFT_KEY = 'post-draft';

export const EMPTY_DRAFT: PostDraft = { postName: '', postBody: '', spaceId: '' };

const PostDraftContext = createContext({} as PostDraftContextValue);

export const usePostDraft = () => useContext(PostDraftContext);

export function PostDraftProvider({ children }: { children: ReactNode }) {
  const [postDraft, setPostDraft] = usePersistentState<PostDraft | null>(POST_DRAFT_KEY, null);

  const dropSentDraft = (sent: PostDraft) =>
    setPostDraft((draft) => {
      // The updater sees the newest draft, not that of the last render. With no draft, `sent` is
      // compared with itself and the result is the empty draft. `spaceId` is not compared, so a
      // change of space alone does not save the draft.
      const { postName, postBody } = draft ?? sent;
      return postName === sent.postName && postBody === sent.postBody ? EMPTY_DRAFT : draft;
    });

  return (
    <PostDraftContext value={{ postDraft, setPostDraft, dropSentDraft }}>
      {children}
    </PostDraftContext>
  );
}
