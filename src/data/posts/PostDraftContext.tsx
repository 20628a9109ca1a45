import { createContext, useContext, type ReactNode } from 'react';

import { usePersistentState } from '@/api/usePersistentState';

/** The unfinished post of the native post form. */
export type PostDraft = { postName: string; postBody: string; spaceId: string };

type PostDraftContextValue = {
  postDraft: PostDraft | null;
  setPostDraft: (value: PostDraft | null) => void;
};

const PostDraftContext = createContext({} as PostDraftContextValue);

export const usePostDraft = () => useContext(PostDraftContext);

export function PostDraftProvider({ children }: { children: ReactNode }) {
  const [postDraft, setPostDraft] = usePersistentState<PostDraft | null>('post-draft', null);
  return <PostDraftContext value={{ postDraft, setPostDraft }}>{children}</PostDraftContext>;
}
