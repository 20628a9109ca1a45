import { useEffect, useEffectEvent } from 'react';

import type { PostDetails } from '@/data/posts/written';
import type { Space } from '@/data/spaces/records';
import { lookForForm } from '@/data/writing/formSending';
import type { Written } from '@/data/writing/records';
import type { FindSent } from '@/data/writing/sendOnce';
import { changeDraft, EMPTY, useDraft } from '@/data/writing/store';
import { isEmpty, isSending } from '@/data/writing/written';

type WrittenPost = Written & { post: PostDetails };

/**
 * The post that is being written at a place; absent until the copy of the last run has been read. It
 * belongs to the space that its form shows: at first `opener`, from where the form was opened.
 */
export function useWrittenPost(place: string, opener?: Space, find?: FindSent) {
  const draft = useDraft(place, (whole) => whole);
  const open = useEffectEvent(() => {
    // An empty post belongs where it is begun.
    changeDraft(place, (held) => (isEmpty(held) ? EMPTY : held));
    lookForForm(place, find).catch(() => {});
  });
  const isRead = draft !== undefined;
  useEffect(() => {
    if (isRead) open();
  }, [place, isRead]);

  const complete = <T extends Written>(written: T) => ({
    ...written,
    post: { ...written.post, spaceId: written.post?.spaceId ?? opener?.id },
  });
  return {
    written: draft && complete(draft),
    /** Nobody can edit it then. */
    isSending: draft !== undefined && isSending(draft),
    change: (getChanges: (latest: WrittenPost) => Partial<Written>) =>
      changeDraft(place, (held) => {
        const latest = complete(held);
        return isSending(held) ? held : { ...latest, ...getChanges(latest) };
      }),
  };
}
