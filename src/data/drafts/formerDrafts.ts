import { asList } from '@/api/query/asList';
import { getStorageData } from '@/api/storage';
import type { ComposerAttachment } from '@/data/uploads/records';

import type { Written } from './records';

/**
 * Releases up to 3.63 kept a text under the place's own name, beside whatever else the app stores.
 * Links name rooms, too: a made-up one must not get at the app's own values.
 */
const FORMER_KEY =
  /^([\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}(-\w+)?|comment(-\d+){2,3}|support-request)$/i;

/** The one form that was kept holds its text among its choices. */
type FormerForm = { text: string };
type FormerFile = ComposerAttachment & { uploadId?: string };
type FormerSending = string | { body: string; attachments?: FormerFile[] };

/** Gives what such a release has left, with what it was still sending. */
export async function readFormerDraft(place: string): Promise<Partial<Written> | undefined> {
  if (!FORMER_KEY.test(place)) return undefined;
  const [stored, files, sent, answers] = await Promise.all([
    getStorageData<string | FormerForm>(place),
    getStorageData<FormerFile[]>(`${place}-files`),
    getStorageData<FormerSending[]>(`${place}-sent`),
    getStorageData<Written['answers']>(`${place}-target`),
  ]);
  const { text, ...choices } = typeof stored === 'string' ? { text: stored } : { ...stored };
  const sendings = asList(sent).map((one) => (typeof one === 'string' ? { body: one } : one));
  const written = {
    text: sendings.map(({ body }) => body).join('') + (text ?? ''),
    files: [...sendings.flatMap(({ attachments }) => attachments ?? []), ...asList(files)].map(
      ({ uploadId, ...file }) => ({ ...file, signedId: uploadId, attachableSgid: uploadId }),
    ),
  };
  return written.text || written.files.length > 0
    ? { ...written, choices, answers: answers ?? undefined }
    : undefined;
}
