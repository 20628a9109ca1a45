import { giveBack } from '@/data/drafts/afterSending';
import { isOld, isOnlyBegun, makeRoomFor, replace } from '@/data/drafts/changes';
import type { Draft, Written } from '@/data/drafts/records';
import { NOTHING } from '@/data/drafts/store';
import type { Author } from '@/data/posts/records';

import { greet } from './greet';

type Answer = {
  commentId: number;
  /** Absent for one's own comments. */
  greeted: Author | undefined;
  /** What has been written to the same person elsewhere. */
  begun: Written | undefined;
};

/**
 * Old words would slip into the new ones, and what may have arrived is only found again as it was: they
 * wait.
 */
const waits = (written: Written) => isOld(written) || Boolean(written.tries?.length);

/** Whom it is for must be seen: below the post it could be for anybody. */
const address = (written: Written, greeted: Author | undefined): Written =>
  written.answers?.greetedSgid || written.tries?.length
    ? written
    : {
        ...written,
        text: greet(written.text, greeted),
        answers: { ...written.answers, greetedSgid: greeted?.rich_text_field_sgid },
      };

/** "Reply": what stands in the field goes along, unless it was written to somebody else a while ago. */
export const beginReply =
  ({ commentId, greeted, begun }: Answer) =>
  (draft: Draft): Draft => {
    const target = { commentId, greetedSgid: greeted?.rich_text_field_sgid };
    const free = makeRoomFor(target)(isOnlyBegun(draft) ? replace(draft, NOTHING) : draft);
    const isWaiting = begun && waits(begun);
    const { answers, ...held } = begun && !isWaiting ? giveBack(begun)(free) : free;
    return {
      ...held,
      aside: isWaiting ? [...held.aside, address(begun, greeted)] : held.aside,
      text: greet(held.text, greeted, answers?.greetedSgid),
      answers: target,
      // Whom it is for has just been said.
      isFormer: undefined,
      writtenAt: Date.now(),
    };
  };
