/** What can be asked about a text. */

import { convertHtmlToTipTapContent } from '@/data/richText/convertHtmlToTipTapContent';
import { isBlank } from '@/data/richText/editorText';
import { t } from '@/i18n/translate';

import type { Draft, Outgoing, Written } from './records';

export const NOTHING: Written = { text: '', files: [] };

export const isEmpty = ({ text, files, post }: Written) =>
  !text && files.length === 0 && !post?.title && !post?.arrangement;

const FIRST_CHIP =
  /^(<div[^>]*>)?<mention[^>]*\bsgid="([^"]*)"[^>]*>[^<]*<\/mention>(?:&nbsp;|\s)?/;

/** What a reply says without the name in front, which "Reply" has put there. */
export const removeGreeting = (text: string, greetedSgid?: string) =>
  text.replace(FIRST_CHIP, (chip, line = '', sgid) => (sgid === greetedSgid ? line : chip));

/** More than the name of whom "Reply" was tapped for. */
export const hasOwnWords = (written: Written) =>
  !isEmpty({ ...written, text: '' }) ||
  !isBlank(removeGreeting(written.text, written.answers?.greetedSgid));

/** The editor writes the lines of a message in markup of its own. */
const isSentAlike = (one: string, other: string) =>
  JSON.stringify(convertHtmlToTipTapContent(one)) ===
  JSON.stringify(convertHtmlToTipTapContent(other));

/** An edit in which nothing was changed: the message may have a newer text by now. */
export const isUntouched = ({ text, edits }: Written) =>
  edits !== undefined && (text === edits.shown || isSentAlike(text, edits.text));

/** What the field shows. */
export const getShown = ({ outbox: _outbox, edit, ...written }: Draft): Written => edit ?? written;

/** Whether what wasn't sent may come back into the field: nothing is written over, and nothing joined. */
export const isFreeFor = ({ edits }: Written, draft: Draft) =>
  !draft.edit && (edits !== undefined || !hasOwnWords(draft));

export const isSending = ({ outbox }: Draft) => outbox.some(({ state }) => state === 'sending');

/** What the strip above a field shows; with the `id` of a comment only what answers that. */
export const getStripTexts = (outbox: Outgoing[] = [], id?: number) =>
  outbox.filter(({ state, answers }) => state !== 'sending' && (!id || answers?.commentId === id));

/** What became of an unsent text, as far as anybody knows. */
export const getOutcome = ({ since }: Outgoing) =>
  t(since === undefined ? 'fixedInput.notSent' : 'fixedInput.mayNotHaveArrived');

/** Also what was sent and not answered. */
export const hasWords = (draft: Draft) =>
  !isEmpty(draft) || draft.edit !== undefined || draft.outbox.length > 0;
