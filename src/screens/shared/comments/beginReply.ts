import { giveBack } from '@/data/drafts/afterSending';
import { isOnlyBegun, makeRoomFor, replace } from '@/data/drafts/changes';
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

/** "Reply": what stands in the field goes along, unless it was written to somebody else a while ago. */
export const beginReply =
  ({ commentId, greeted, begun }: Answer) =>
  (draft: Draft): Draft => {
    const target = { commentId, greetedSgid: greeted?.rich_text_field_sgid };
    const free = makeRoomFor(target)(isOnlyBegun(draft) ? replace(draft, NOTHING) : draft);
    const { answers, ...held } = begun ? giveBack(begun)(free) : free;
    return {
      ...held,
      text: greet(held.text, greeted, answers?.greetedSgid),
      answers: target,
      // Whom it is for has just been said.
      isFormer: undefined,
      writtenAt: Date.now(),
    };
  };
