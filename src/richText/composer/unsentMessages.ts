import { changeKeptAttachments, getKeptAttachments } from '@/data/uploads/keptAttachments';
import type { ComposerAttachment } from '@/data/uploads/records';

import { getDraftText, getSentTexts, setDraftText, setSentTexts } from './drafts';
import type { EditorHtml } from './editorTypes';
import { putAbove } from './putAbove';

export type UnsentMessage = { body: EditorHtml; attachments: ComposerAttachment[] };

const ignore = () => {};

type Composer = (message: UnsentMessage) => void;

/** By the key of their drafts, the one in front last: a post may be open twice, one above the other. */
const openComposers = new Map<string, Composer[]>();

/** What has been sent and not been answered yet, by the key of its draft. */
const onTheirWay = new Map<string, EditorHtml[]>();

/**
 * Keeps a message on the device until it is known to have arrived: the phone may end the app before.
 * Gives the way to forget it.
 */
export function keepSent(draftKey: string, { body }: UnsentMessage) {
  const change = (texts: EditorHtml[]) => {
    onTheirWay.set(draftKey, texts);
    setSentTexts(draftKey, texts).catch(ignore);
  };
  change([...(onTheirWay.get(draftKey) ?? []), body]);
  return () => {
    const texts = onTheirWay.get(draftKey) ?? [];
    const sent = texts.indexOf(body);
    change(texts.filter((_text, index) => index !== sent));
  };
}

/** Whether anything waits to be sent or answered that was written with this draft. */
export async function hasUnsent(draftKey: string) {
  const [draft, sent] = await Promise.all([getDraftText(draftKey), getSentTexts(draftKey)]);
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
export function takeUnsent(draftKey: string, composer: Composer) {
  const change = (getOpen: (others: Composer[]) => Composer[]) =>
    openComposers.set(draftKey, getOpen(openComposers.get(draftKey) ?? []));
  change((others) => [...others, composer]);
  takeFromLastRun(draftKey).catch(ignore);
  return () => void change((open) => open.filter((one) => one !== composer));
}

/** Nobody will hear any more whether these have arrived. */
async function takeFromLastRun(draftKey: string) {
  if (onTheirWay.has(draftKey)) return;
  onTheirWay.set(draftKey, []);
  const texts = await getSentTexts(draftKey);
  if (texts.length === 0) return;
  await giveBack(draftKey, { body: texts.join(''), attachments: [] });
  await setSentTexts(draftKey, onTheirWay.get(draftKey) ?? []);
}
