import type { ChatRoomMessage } from '@/data/chat/records';
import type { PostDetails } from '@/data/posts/written';
import type { ComposerAttachment } from '@/data/uploads/records';

/** What a member writes, and what it is for. */
export type Written = {
  /** As the field gives it in which it is written; "" when there is none. */
  text: string;
  files: ComposerAttachment[];
  /** When the member last typed here. */
  writtenAt?: number;
  /** That was a while before the text was found again: whom it is for may be forgotten. */
  isFormer?: boolean;
  /** What else a form asks for. */
  choices?: object;
  /** By the names of the choices, what each took the place of. */
  replaced?: object;
  /** The comment that is replied to, and whom the text greets. */
  answers?: { commentId?: number; greetedSgid?: string };
  /**
   * The message whose new text this is, and the text that it had; `shown` is what the editor made of
   * that, which may hold less.
   */
  edits?: { message: ChatRoomMessage; text: string; shown?: string };
  /** All else that makes a post. */
  post?: PostDetails;
  /** Sendings of these words that nobody has answered: the platform may have them already. */
  tries?: Outgoing[];
};

/** What was sent, with all that tells its stored form from another. */
export type Outgoing = Written & {
  place: string;
  key: string;
  /** When it was sent, by the platform's clock; absent when that wasn't known. */
  since?: number;
  /** The newest record that the device knew at this place. */
  after?: number;
  /** The records that have turned out since to be other texts. */
  others?: number[];
  /** The member has heard that it may not have arrived. */
  isTold?: boolean;
};

/** Everything that a member writes in one place. */
export type Draft = Written & {
  /** On its way, and not answered yet. */
  sent: Outgoing[];
  /** Has come back, or was put aside by an edit, and waits until the field is free. */
  aside: Written[];
  /** The newest record that this place has had an answer about. */
  newestId?: number;
  /** The beginning of the text that has come back. */
  cameBack?: string;
  /** What has come back since the member last looked at this place. */
  missed?: Outgoing[];
};
