import { useEffect, useEffectEvent, useRef } from 'react';

import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';

import { useAttachmentList } from './keptAttachments';
import type { ComposerAttachment } from './records';
import { MAX_FILE_SIZE } from './sendFile';
import { uploadItem } from './uploadItem';
import { useDirectUploadApi } from './useDirectUploadApi';
import { useTaskQueue } from './useTaskQueue';

type NewAttachment = Omit<ComposerAttachment, 'id' | 'isUploading' | 'isUploaded'>;

/** Also tells them from those of an earlier run. */
let lastId = Date.now();
const createId = () => `attachment-${++lastId}`;

/**
 * A list of attachments, each of which uploads as soon as it is in the list. With the key of a draft
 * the list is there again when the member comes back to it.
 */
export function useUploads(attachmentKey?: string, draftKey?: string) {
  const [attachments, setAttachments] = useAttachmentList(draftKey);
  const uploads = useRef(new Map<string, AbortController>());
  const { directUploadFile } = useDirectUploadApi();
  const { addTask } = useTaskQueue<Partial<ComposerAttachment> | null>({
    maxConcurrentTasks: getUploadLimit(attachments),
    shouldProcess: true,
  });

  /** An upload may end after its attachment was taken out: then there is nothing to change. */
  const change = (id: string, changes: Partial<ComposerAttachment>) =>
    setAttachments((list) => list.map((one) => (one.id === id ? { ...one, ...changes } : one)));

  const removeAttachment = (id: string) => {
    uploads.current.get(id)?.abort();
    setAttachments((list) => list.filter((one) => one.id !== id));
  };

  const startUpload = (attachment: ComposerAttachment) => {
    const { id } = attachment;
    const controller = new AbortController();
    uploads.current.set(id, controller);
    const { signal } = controller;
    const onProgress = (progress: number) => change(id, { progress });
    addTask({
      action: () => uploadItem(attachment, { attachmentKey, directUploadFile, signal, onProgress }),
      callback(changes) {
        // One that was called off because the member has left begins again when they come back.
        if (signal.aborted && !changes?.isUploaded) return;
        if (changes) change(id, changes);
        else removeAttachment(id);
      },
    });
  };

  const addAttachments = (files: NewAttachment[]) => {
    const added = files.map((file) => ({
      ...file,
      id: createId(),
      isUploading: true,
      isUploaded: false,
      progress: 0,
    }));
    setAttachments((list) => [...list, ...added]);
    added.forEach(startUpload);
  };

  const retryUpload = (id: string) => {
    const attachment = attachments.find((one) => one.id === id);
    if (!attachment?.hasFailed) return;
    change(id, { hasFailed: false, progress: 0 });
    startUpload(attachment);
  };

  const reset = () => {
    uploads.current.forEach((upload) => upload.abort());
    setAttachments(() => []);
  };

  const putBack = (list: ComposerAttachment[]) =>
    setAttachments((current) => [...list, ...current]);

  const goOn = useEffectEvent(() =>
    attachments
      .filter(({ isUploaded, hasFailed }) => !isUploaded && !hasFailed)
      .forEach(startUpload),
  );
  useEffect(() => {
    goOn();
    const running = uploads.current;
    return () => running.forEach((upload) => upload.abort());
  }, [draftKey]);

  // Once for all that fail together, such as when the network is gone.
  const hasFailed = attachments.some((one) => one.hasFailed);
  useEffect(() => {
    if (hasFailed) showToast(t('errors.uploadFailed'));
  }, [hasFailed]);

  return { attachments, addAttachments, removeAttachment, retryUpload, reset, putBack };
}

/** Large selections go one by one. Where any size is unknown, all go at once. */
function getUploadLimit(attachments: ComposerAttachment[]) {
  const pending = attachments.filter(({ isUploaded }) => !isUploaded);
  const total = pending.reduce((sum, { fileSize, size }) => sum + (fileSize ?? size ?? NaN), 0);
  return total > MAX_FILE_SIZE ? 1 : pending.length;
}
