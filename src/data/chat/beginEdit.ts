import { leaveOut } from '@/data/drafts/afterSending';
import { startEdit } from '@/data/drafts/changes';
import type { Draft } from '@/data/drafts/records';
import { isNewer } from '@/data/drafts/sendOnce';
import { isSameBody } from '@/data/richText/isSameBody';

import type { ChatRoomMessage } from './records';

/**
 * Puts the message's text into the field. What may have arrived is no more in doubt when it is this
 * message, and could not be found any more once that has another text.
 */
export const beginEdit =
  (message: ChatRoomMessage, text: string) =>
  (draft: Draft): Draft => {
    const arrived = draft.tries?.find(
      (one) => !one.edits && isNewer(one, message) && isSameBody(message.rich_text_body, one),
    );
    const rest = arrived && leaveOut(draft, arrived);
    return startEdit(message, text)({ ...draft, ...rest });
  };
