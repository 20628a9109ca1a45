import { asList } from '@/api/query/asList';
import { getStorageData, setStorageData } from '@/api/storage';
import type { TopicData } from '@/data/spaces/lockScreenRecords';
import type { ComposerAttachment } from '@/data/uploads/records';

import { getDraftKey } from './places';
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

const convertFiles = (files: FormerFile[] | null): ComposerAttachment[] =>
  asList(files).map(({ uploadId, ...file }) => ({
    ...file,
    signedId: uploadId,
    attachableSgid: uploadId,
  }));

/** Gives what such a release has left, with what it was still sending. */
export async function readFormerDraft(place: string): Promise<Partial<Written> | undefined> {
  if (/^post-\d+$/.test(place)) return takeFormerPost(place);
  if (/^image-post-\d+$/.test(place)) return readFormerImagePost(place);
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
    files: convertFiles([
      ...sendings.flatMap(({ attachments }) => attachments ?? []),
      ...asList(files),
    ]),
  };
  return written.text || written.files.length > 0
    ? { ...written, choices, answers: answers ?? undefined }
    : undefined;
}

type FormerPost = { postName: string; postBody: string; spaceId: string };

/** All communities shared one text post: the first that asks for it takes it. */
async function takeFormerPost(place: string): Promise<Written | undefined> {
  const [post, files] = await Promise.all([
    getStorageData<FormerPost>('post-draft'),
    getStorageData<FormerFile[]>('post-draft-files'),
  ]);
  if (!post?.postName && !post?.postBody && asList(files).length === 0) return undefined;
  const { postName: title, postBody: text = '', spaceId } = post ?? {};
  const written = {
    text,
    files: convertFiles(files),
    post: { title, spaceId: Number(spaceId) || undefined },
  };
  await setStorageData(getDraftKey(place), written);
  await Promise.all(['post-draft', 'post-draft-files'].map((key) => setStorageData(key, null)));
  return written;
}

type FormerImagePost = { postBody: string; space?: { id: number }; topics: TopicData[] };

/** Only the words were kept. */
async function readFormerImagePost(place: string): Promise<Written | undefined> {
  const former = await getStorageData<FormerImagePost>(place);
  if (!former?.postBody) return undefined;
  const { postBody: text, space, topics } = former;
  return { text, files: [], post: { spaceId: space?.id, topics } };
}
