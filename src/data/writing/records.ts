/**
 * Where a member writes, there is one record, and this is how a text goes through it:
 *
 * 1. It is the draft: what stands in the field. Only the member changes that.
 * 2. "Send" moves it, as it stands, into the outbox, where it is "sending". The field is free again.
 * 3. The platform's answer takes it out of there. After a refusal, or when no answer comes, it is
 *    "unsent" and waits in a strip above the field: "Try again", "Edit", "Delete". Nothing comes back
 *    by itself, and no two texts are joined. Who no longer looks there has a notice that leads back.
 * 4. What nobody has answered may have arrived all the same. So whoever sends it again, or changes it,
 *    first looks on the platform for exactly that text, and it is stored once.
 */

import type { ChatRoomMessage } from '@/data/chat/records';
import type { PostDetails } from '@/data/posts/written';
import type { ComposerAttachment } from '@/data/uploads/records';
import type { Target } from '@/routes/routes';

/** What a member writes, and what it is for. */
export type Written = {
  /** As the field gives it in which it is written; "" when there is none. */
  text: string;
  files: ComposerAttachment[];
  /** The comment that is replied to, whom the member answers, and whom the text greets for that. */
  answers?: { commentId: number; name?: string; greetedSgid?: string };
  /**
   * The message whose new text this is, and the text that it had; `shown` is what the editor made of
   * that, which may hold less.
   */
  edits?: { message: ChatRoomMessage; text: string; shown?: string };
  /** What else a form asks for. */
  choices?: object;
  /** All else that makes a post. */
  post?: PostDetails;
};

export type Draft = Written & {
  /** The new text of a message. It stands in front of the draft until it is sent or given up. */
  edit?: Written;
  outbox: Outgoing[];
};

/** What was sent, as it was sent. */
export type Outgoing = Written & {
  place: string;
  key: string;
  /** The strip shows what is being retried, too. */
  state: 'sending' | 'unsent' | 'retrying';
  /**
   * When it was first sent without an answer, by the platform's clock: the platform may have it. Absent
   * after a refusal.
   */
  since?: number;
  /** What it was for is gone: the member decides in the field where the words go now. */
  isTargetGone?: boolean;
  /** Why it wasn't taken, in the platform's words. */
  reason?: string;
  /** The member has heard that it failed. */
  isTold?: boolean;
  /** Where "Send" was tapped: for whom or where the text is, and the way back there. */
  from?: { name?: string; communityId?: number; target?: Target };
};
