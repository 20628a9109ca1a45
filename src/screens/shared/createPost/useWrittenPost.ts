import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import type { Space } from '@/data/spaces/records';
import { lookForForm } from '@/data/writing/formSending';
import type { Draft, Written } from '@/data/writing/records';
import type { FindSent } from '@/data/writing/sendOnce';
import { changeDraft, EMPTY, useDraft } from '@/data/writing/store';
import { isEmpty, isSending } from '@/data/writing/written';

const startIn = (spaceId?: number) => (spaceId ? { spaceId, begunIn: spaceId } : undefined);

/**
 * Whether nobody has chosen the space that a post is for, and its writer goes on in another one: it may
 * have been begun in the wrong one, or belong there, so the member says so.
 */
const isBegunElsewhere = ({ post, outbox }: Draft, begunIn: number | undefined) =>
  Boolean(begunIn && post?.spaceId && outbox.length === 0) &&
  post?.spaceId === post?.begunIn &&
  post?.begunIn !== begunIn;

/**
 * An empty post belongs where it is begun, and stays there from its first words on. Another space that
 * was chosen without a word still holds when the form is opened from the same place again.
 */
const begin = (begunIn: number | undefined) => (draft: Draft) => {
  if (!isEmpty(draft))
    return isBegunElsewhere(draft, begunIn)
      ? { ...draft, post: { ...draft.post, spaceId: undefined } }
      : draft;
  const { spaceId = begunIn, ...former } = draft.post ?? {};
  const post = begunIn && former.begunIn === begunIn ? { spaceId, begunIn } : startIn(begunIn);
  return { ...draft, post };
};

/**
 * The post that is being written at a place; absent until the copy of the last run has been read.
 * `begunIn` is the space from which the form is opened.
 */
export function useWrittenPost(place: string, findSent: FindSent, begunIn?: Space) {
  const draft = useDraft(place, (whole) => whole);
  const open = useEffectEvent(() => changeDraft(place, begin(begunIn?.id)));
  useEffect(() => open(), [place]);

  // A form that was opened above this one has begun the same post in its own space.
  const isOnTop = useIsFocused();
  const left = useRef<Written['post']>(undefined);
  const leave = useEffectEvent(() => {
    left.current = draft?.post;
  });
  const comeBack = useEffectEvent(() => {
    const post = left.current;
    if (!post || draft?.post?.begunIn === begunIn?.id) return;
    changeDraft(place, (held) => (isEmpty(held) ? { ...held, post } : held));
  });
  useEffect(() => {
    if (!isOnTop) return;
    comeBack();
    return () => leave();
  }, [isOnTop]);

  // `findSent` looks for the member's own posts, so the member must be known.
  const { currentCommunityMember } = useCommunityMemberContext();
  const canLook = draft !== undefined && Boolean(currentCommunityMember);
  const look = useEffectEvent(() => lookForForm(place, findSent));
  useEffect(() => {
    if (canLook) void look();
  }, [place, canLook]);

  return {
    written: draft,
    /** Nobody can edit it then. */
    isSending: draft !== undefined && isSending(draft),
    change: (getChanges: (latest: Written) => Partial<Written>) =>
      changeDraft(place, (latest) => {
        if (isSending(latest)) return latest;
        const changed: Draft = { ...latest, ...getChanges(latest) };
        // Who chooses a space does so here and now, wherever the post was begun.
        if (changed.post && changed.post.spaceId !== latest.post?.spaceId) {
          changed.post = { ...changed.post, begunIn: begunIn?.id };
        }
        if (!isEmpty(changed)) return changed;
        // An empty post forgets the earlier try that may have arrived, and where old words belonged.
        const isBegunHere = changed.post?.begunIn === begunIn?.id;
        return { ...EMPTY, post: isBegunHere ? changed.post : startIn(begunIn?.id) };
      }),
  };
}
