import { md5 } from './md5';
import type { Files } from './types';

export const getFileDetails: Files['getFileDetails'] = async (uri) => {
  try {
    const content = await (await fetch(uri)).arrayBuffer();
    return { exists: true, size: content.byteLength, md5: md5(new Uint8Array(content)), uri };
  } catch {
    return { exists: false, size: 0, md5: '', uri };
  }
};

export const writeTemporaryFile: Files['writeTemporaryFile'] = async (name, content, type) =>
  URL.createObjectURL(new File([content], name, { type }));

export const deleteFile: Files['deleteFile'] = async (uri) => URL.revokeObjectURL(uri);
