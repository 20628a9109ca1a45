import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { age, isFree, isTypedOver, letIn, replace } from '@/data/drafts/changes';
import type { Draft, Written } from '@/data/drafts/records';
import { endDoubts, type FindSent, takeBackLastRun } from '@/data/drafts/sending';
import { changeDraft, NOTHING, useDraft } from '@/data/drafts/store';
import { useSeen } from '@/data/drafts/useSeen';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import type { Space } from '@/data/spaces/records';

/** The post that is being sent. The form shows it, and it can't be edited. */
const getSent = (draft: Draft) => (isFree(draft) ? draft.sent.at(-1) : undefined);

const getWords = ({ post, text }: Written) => [post?.title, text].join('\n');

const startIn = (spaceId?: number) => (spaceId ? { spaceId, begunIn: spaceId } : undefined);

/**
 * Whether nobody has chosen the space that a post is for, and its writer goes on in another one: it may
 * have been begun in the wrong one, or belong there, so the member says so.
 */
const isBegunElsewhere = ({ post, tries }: Draft, begunIn: number | undefined) =>
  Boolean(begunIn && post?.spaceId && !tries?.length) &&
  post?.spaceId === post?.begunIn &&
  post?.begunIn !== begunIn;

/**
 * An empty post belongs where it is begun, and stays there from its first words on. Another space that
 * was chosen without a word still holds when the form is opened from the same place again.
 */
const begin = (begunIn: number | undefined) => (draft: Draft) => {
  if (!isFree(draft))
    return age(
      isBegunElsewhere(draft, begunIn)
        ? { ...draft, post: { ...draft.post, spaceId: undefined } }
        : draft,
    );
  const { spaceId = begunIn, ...former } = draft.post ?? {};
  const post = begunIn && former.begunIn === begunIn ? { spaceId, begunIn } : startIn(begunIn);
  return letIn({ ...draft, post });
};

/**
 * The post that is being written at a place; absent until the copy of the last run has been read.
 * `begunIn` is the space from which the form is opened.
 */
export function useWrittenPost(place: string, findSent: FindSent, begunIn?: Space) {
  const draft = useDraft(place, (whole) => whole);
  useSeen(place);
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
    changeDraft(place, (held) => (isFree(held) ? { ...held, post } : held));
  });
  useEffect(() => {
    if (!isOnTop) return;
    comeBack();
    return () => leave();
  }, [isOnTop]);

  // `findSent` looks for the member's own posts, so the member must be known.
  const { currentCommunityMember } = useCommunityMemberContext();
  const canLook = draft !== undefined && Boolean(currentCommunityMember);
  const takeBack = useEffectEvent(async () => {
    await takeBackLastRun(place, findSent);
    await endDoubts(place, findSent);
  });
  useEffect(() => {
    if (canLook) void takeBack();
  }, [place, canLook]);

  const sent = draft && getSent(draft);
  return {
    written: sent ?? draft,
    isSending: sent !== undefined,
    change: (getChanges: (latest: Written) => Partial<Written>) =>
      changeDraft(place, (latest) => {
        if (getSent(latest)) return latest;
        const changed: Draft = { ...latest, ...getChanges(latest), writtenAt: Date.now() };
        // Who chooses a space does so here and now, wherever the post was begun.
        if (changed.post && changed.post.spaceId !== latest.post?.spaceId) {
          changed.post = { ...changed.post, begunIn: begunIn?.id };
          changed.isFormer = undefined;
        }
        if (!isFree(changed)) {
          const isOther = changed.isFormer && isTypedOver(getWords(latest), getWords(changed));
          const { title } = changed.post ?? {};
          return isOther && !changed.post?.arrangement && changed.files.length === 0
            ? { ...changed, isFormer: undefined, post: { ...startIn(begunIn?.id), title } }
            : changed;
        }
        // An empty post forgets the earlier try that may have arrived, and where old words belonged.
        const isBegunHere = !changed.isFormer && changed.post?.begunIn === begunIn?.id;
        const post = isBegunHere ? changed.post : startIn(begunIn?.id);
        return replace(changed, { ...NOTHING, post });
      }),
  };
}
