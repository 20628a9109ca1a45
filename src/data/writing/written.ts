import { isBlank } from '@/data/richText/editorText';

import { removeGreeting } from './greeting';
import type { Draft, Written } from './records';

export const NOTHING: Written = { text: '', files: [] };

/** Forms may ask for no text at all. */
export const isEmpty = ({ text, files, post, choices = {} }: Written) =>
  !text &&
  files.length === 0 &&
  !post?.title &&
  !post?.arrangement &&
  Object.keys(choices).length === 0;

/** More than the name of whom "Reply" was tapped for. */
export const hasOwnWords = (written: Written) =>
  !isEmpty({ ...written, text: '' }) ||
  !isBlank(removeGreeting(written.text, written.answers?.greetedSgid));

/** What the field shows. */
export const getShown = (draft: Draft): Written => draft.edit ?? draft;

/** Whether something may come into the field: nothing is written over, and nothing joined. */
export const isFree = (draft: Draft) => !draft.edit && !hasOwnWords(draft);

export const isSending = ({ outbox }: Draft) => outbox.some(({ state }) => state === 'sending');

/** Also what was sent and not answered. */
export const hasWords = (draft: Draft) =>
  !isEmpty(draft) || draft.edit !== undefined || draft.outbox.length > 0;
