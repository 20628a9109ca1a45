import type { SentText } from '@/data/richText/sentText';
import {
  changeKeptAttachments,
  getKeptAttachments,
  restoreAttachments,
} from '@/data/uploads/keptAttachments';
import type { ComposerAttachment } from '@/data/uploads/records';
import { settleWithin } from '@/utils/settleWithin';

import { getDraftText, getSentTexts, setDraftText, setSentTexts } from './drafts';
import type { EditorHtml } from './editorTypes';
import { putAbove } from './putAbove';

export type UnsentMessage = { body: EditorHtml; attachments: ComposerAttachment[] };

const ignore = () => {};

type Composer = (message: UnsentMessage) => void;

/** Gives the id of the text's stored form, if there is one. */
export type FindSent = (text: SentText) => Promise<number | undefined>;

/** By the key of their drafts, the one in front last: a post may be open twice, one above the other. */
const openComposers = new Map<string, Composer[]>();

/** What has been sent and not been answered yet, by the key of its draft. */
const onTheirWay = new Map<string, SentText[]>();

/**
 * Keeps a message on the device until it is known to have arrived: the phone may end the app before.
 * Gives the way to forget it.
 */
export function keepSent(draftKey: string, message: UnsentMessage) {
  const sent: SentText = { ...message, sentAt: Date.now() };
  const change = (texts: SentText[]) => {
    onTheirWay.set(draftKey, texts);
    setSentTexts(draftKey, texts).catch(ignore);
  };
  change([...(onTheirWay.get(draftKey) ?? []), sent]);
  return () => change((onTheirWay.get(draftKey) ?? []).filter((text) => text !== sent));
}

/** Whether anything waits to be sent or answered that was written with this draft. */
export async function hasUnsent(draftKey: string) {
  const [draft, sent] = await Promise.all([
    getDraftText(draftKey),
    getSentTexts(draftKey),
    restoreAttachments(draftKey),
  ]);
  return Boolean(draft) || sent.length > 0 || getKeptAttachments(draftKey).length > 0;
}

let lastReturn: Promise<unknown> = Promise.resolve();

/** Gives a message back that wasn't taken, though the member may have left and come back since. */
export function giveBack(draftKey: string, message: UnsentMessage) {
  // One after another: two that changed the same draft at once would leave only one of them.
  const itsReturn = lastReturn.then(() => putBack(draftKey, message));
  lastReturn = itsReturn.catch(ignore);
  return itsReturn;
}

async function putBack(draftKey: string, message: UnsentMessage) {
  const getComposer = () => openComposers.get(draftKey)?.at(-1);
  const draft = getComposer() ? null : await getDraftText(draftKey);
  const composer = getComposer();
  if (composer) return composer(message);
  changeKeptAttachments(draftKey, (others) => [...message.attachments, ...others]);
  await setDraftText(draftKey, putAbove(draft ?? '', message.body, draftKey).text);
}

/** Takes what comes back for a draft while its composer is open. Gives the way to stop. */
export function takeUnsent(draftKey: string, composer: Composer, findSent?: FindSent) {
  const change = (getOpen: (others: Composer[]) => Composer[]) =>
    openComposers.set(draftKey, getOpen(openComposers.get(draftKey) ?? []));
  change((others) => [...others, composer]);
  if (!lastRuns.has(draftKey)) {
    lastRuns.set(draftKey, takeFromLastRun(draftKey, findSent).catch(ignore));
  }
  return () => void change((open) => open.filter((one) => one !== composer));
}

const lastRuns = new Map<string, Promise<void>>();

/** Ends once it is known what of the last run has come back. */
export const waitForLastRun = async (draftKey: string) => lastRuns.get(draftKey);

/** On a dead line the member shall have the text back soon. */
const LOOK_FOR_MS = 5000;

/** Nobody will hear any more whether these have arrived: the platform may have them all the same. */
async function takeFromLastRun(draftKey: string, findSent?: FindSent) {
  const texts = await getSentTexts(draftKey);
  if (texts.length === 0) return;
  // What is sent meanwhile is kept beside them.
  onTheirWay.set(draftKey, [...texts, ...(onTheirWay.get(draftKey) ?? [])]);
  const found: unknown[] = [];
  const search = texts.map(async (text, index) => {
    found[index] = await findSent?.(text);
  });
  await settleWithin(LOOK_FOR_MS, Promise.allSettled(search));
  // One stored text stands for one that was sent.
  const lost = texts.filter((_text, index) => !found[index] || found.indexOf(found[index]) < index);
  const body = lost.map((text) => text.body).join('');
  const attachments = lost.flatMap((text) => text.attachments);
  if (lost.length > 0) await giveBack(draftKey, { body, attachments });
  const others = (onTheirWay.get(draftKey) ?? []).filter((text) => !texts.includes(text));
  onTheirWay.set(draftKey, others);
  await setSentTexts(draftKey, others);
}
