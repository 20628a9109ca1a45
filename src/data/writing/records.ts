import type { ChatRoomMessage } from '@/data/chat/records';
import type { PostDetails } from '@/data/posts/written';
import type { ComposerAttachment } from '@/data/uploads/records';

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

/** What was sent and hasn't been answered. It is never changed, and no other text joins it. */
export type Outgoing = Written & {
  place: string;
  key: string;
  /**
   * When it left, by the platform's clock, each time that nobody has answered: the platform may have it
   * already.
   */
  tries?: number[];
  /** The newest record that the device knew at this place before the first of them. */
  after?: number;
  /** On its way, or refused, or without an answer. */
  state: 'sending' | 'unsent';
  /** What it was for is gone: the member decides in the field where the words go now. */
  isTargetGone?: boolean;
  /** The member has heard of it. */
  isTold?: boolean;
};

/** What stands in the field or form of a place. Only the member changes it. */
export type Draft = Written & {
  /** The new text of a message. It stands in front of the draft until it is sent or given up. */
  edit?: Written;
  outbox: Outgoing[];
  /** The newest record that this place has had an answer about. */
  newestId?: number;
  /** By the ids of the platform's records, the keys of the texts that they are. */
  owners?: Record<number, string>;
};
