import { changeDraft, getDraft } from '@/data/writing/store';

import { discardCopies } from './discardCopies';
import type { ComposerAttachment } from './records';
import { MAX_FILE_SIZE } from './sendFile';
import { createTaskQueue } from './taskQueue';
import { uploadItem } from './uploadItem';

export type NewAttachment = Omit<ComposerAttachment, 'id' | 'isUploading' | 'isUploaded'>;

/** Starts at the time, so that the ids differ from those of earlier runs. */
let lastId = Date.now();

const uploads = new Map<string, AbortController>();
const queues = new Map<string, ReturnType<typeof createTaskQueue>>();

/**
 * Adds files to the draft of a place and starts their uploads, which go on when the member leaves.
 * While a message is edited, they join the text behind the edit.
 */
export function attachFiles(place: string, files: NewAttachment[]) {
  const added = files.map((file) => ({
    ...file,
    id: `attachment-${++lastId}`,
    isUploading: true,
    isUploaded: false,
    progress: 0,
  }));
  changeFiles(place, (held) => [...held, ...added]);
  added.forEach((file) => upload(place, file));
}

const changeFiles = (
  place: string,
  change: (files: ComposerAttachment[]) => ComposerAttachment[],
) => changeDraft(place, (draft) => ({ ...draft, files: change(draft.files) }));

const changeFile = (place: string, id: string, changes: Partial<ComposerAttachment>) =>
  changeFiles(place, (files) =>
    files.map((file) => (file.id === id ? { ...file, ...changes } : file)),
  );

/** Takes a file out, also while it uploads. */
export function removeFile(place: string, id: string) {
  discardCopies(getDraft(place)?.files.filter((file) => file.id === id) ?? []);
  changeFiles(place, (files) => files.filter((file) => file.id !== id));
  uploads.get(id)?.abort();
}

export function retryUpload(place: string, id: string) {
  const file = getDraft(place)?.files.find((one) => one.id === id);
  if (!file?.hasFailed) return;
  changeFile(place, id, { hasFailed: false, progress: 0 });
  upload(place, file);
}

function upload(place: string, file: ComposerAttachment) {
  const { id } = file;
  const controller = new AbortController();
  uploads.set(id, controller);
  const addTask = queues.get(place) ?? createTaskQueue(() => getUploadLimit(place));
  queues.set(place, addTask);
  addTask(async () => {
    const changes = await uploadItem(file, {
      signal: controller.signal,
      onProgress: (progress) => changeFile(place, id, { progress }),
      onCopied: (uri) => changeFile(place, id, { uri }),
    });
    if (controller.signal.aborted) return;
    if (changes) changeFile(place, id, changes);
    else removeFile(place, id);
  }, controller.signal);
}

/** How many uploads run at once: one for large selections, all where a size is unknown. */
function getUploadLimit(place: string) {
  const pending = getDraft(place)?.files.filter(({ isUploaded }) => !isUploaded) ?? [];
  const total = pending.reduce((sum, { fileSize, size }) => sum + (fileSize ?? size ?? NaN), 0);
  return total > MAX_FILE_SIZE ? 1 : Math.max(1, pending.length);
}
