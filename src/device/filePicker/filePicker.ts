import { getDocumentAsync } from 'expo-document-picker';
import { type ImagePickerOptions, launchImageLibraryAsync } from 'expo-image-picker';

import { rememberFile } from '../files/browserFiles';

export type PickedMedia = {
  uri: string;
  type: 'image' | 'video';
  /** In pixels. */
  width: number;
  height: number;
  /** In bytes. */
  fileSize?: number;
  fileName?: string | null;
  mimeType?: string;
  /** The library's own id; some systems keep it to themselves. */
  assetId?: string | null;
};

export type PickedDocument = { uri: string; name: string; size?: number; mimeType?: string };

/** Lets the user pick any number of images and videos; none when they think better of it. */
export const pickMedia = () => pickFromLibrary({ mediaTypes: ['images', 'videos'] });

/** Lets the user pick images, in the order of their taps. Browsers don't stop at the limit. */
export async function pickImages(limit: number): Promise<PickedMedia[]> {
  const picked = await pickFromLibrary({
    mediaTypes: ['images'],
    selectionLimit: limit,
    orderedSelection: true,
  });
  return picked.slice(0, limit);
}

async function pickFromLibrary(options: ImagePickerOptions): Promise<PickedMedia[]> {
  const { assets } = await launchImageLibraryAsync({
    allowsMultipleSelection: true,
    quality: 1,
    ...options,
  });
  return (assets ?? []).map((asset) => {
    const { uri, type, width, height, fileSize, fileName, mimeType, assetId } = asset;
    rememberFile(uri, asset.file);
    const details = { width, height, fileSize, fileName, mimeType, assetId };
    return { uri, type: type === 'video' ? 'video' : 'image', ...details };
  });
}

/** Lets the user pick one file of any kind. Gives a copy that stays readable. */
export async function pickDocument(): Promise<PickedDocument | undefined> {
  // Unless told otherwise, a browser writes the whole file out as text, which takes seconds.
  const { assets } = await getDocumentAsync({ copyToCacheDirectory: true, base64: false });
  // An empty list also means that the user thought better of it.
  const document = assets?.[0];
  if (!document) return undefined;
  const { uri, name, size, mimeType } = document;
  rememberFile(uri, document.file);
  return { uri, name, size, mimeType };
}
