import type { ComposerAttachment } from '@/data/uploads/records';

import { convertHtmlToTipTapContent } from './convertHtmlToTipTapContent';
import { isSameBody } from './plainText';
import type { RichTextBody } from './records';

/** A text that was on its way to the platform when the app ended. */
export type SentText = {
  /** The composer's markup. */
  body: string;
  attachments: ComposerAttachment[];
  /** By the phone's clock. */
  sentAt: number;
};

/** The clocks may differ a little. With more room an older text that says the same would count. */
const CLOCK_DIFFERENCE_MS = 10_000;

/** Whether a stored text is the one that was sent. */
export const isStoredForm = (
  { body, attachments, sentAt }: SentText,
  stored: RichTextBody | null | undefined,
  storedAt: string,
) =>
  Date.parse(storedAt) > sentAt - CLOCK_DIFFERENCE_MS &&
  isSameBody(stored, convertHtmlToTipTapContent(body), attachments);
