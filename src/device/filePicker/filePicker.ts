import { getDocumentAsync } from 'expo-document-picker';
import type { ImagePickerAsset } from 'expo-image-picker';

import { t } from '@/i18n/translate';

import { rememberFile } from '../files/browserFiles';
import { showToast } from '../toast/showToast';
import { openMediaLibrary, takeLostChoice } from './mediaLibrary';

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

type PickedDocument = { uri: string; name: string; size?: number; mimeType?: string };

/** Lets the user pick any number of images and videos; none when they think better of it. */
export const pickMedia = () => read(openMediaLibrary({ mediaTypes: ['images', 'videos'] }));

/** Gives, once, what the user picked while the system was ending the app. */
export const takeLostMedia = () => read(takeLostChoice());

/** Lets the user pick images, in the order of their taps. Browsers don't stop at the limit. */
export async function pickImages(limit: number): Promise<PickedMedia[]> {
  const picked = await read(
    openMediaLibrary({ mediaTypes: ['images'], selectionLimit: limit, orderedSelection: true }),
  );
  return picked.slice(0, limit);
}

/** Gives what can be read, and names the rest to the user. */
async function read(choice: Promise<ImagePickerAsset[]>): Promise<PickedMedia[]> {
  const assets = (await choice.catch(sayUnreadable)) ?? [];
  const readable = assets.filter(isReadable);
  if (readable.length < assets.length) {
    const names = assets.filter((asset) => !isReadable(asset)).map(({ fileName }) => fileName);
    showToast(t('errors.unreadableFiles', { names: names.join(', ') }));
  }
  return readable.map((asset) => {
    const { uri, type, width, height, fileSize, fileName, mimeType, assetId } = asset;
    rememberFile(uri, asset.file);
    const details = { width, height, fileSize, fileName, mimeType, assetId };
    return { uri, type: type === 'video' ? 'video' : 'image', ...details };
  });
}

/** Nothing can be done with a picture that has no size. */
const isReadable = ({ type, width }: ImagePickerAsset) =>
  type === 'video' || (type === 'image' && width > 0);

/** One unreadable file makes a phone reject the whole selection, without telling which. */
function sayUnreadable(error: unknown) {
  console.warn('The picked files could not be read:', error);
  showToast(t('errors.unreadableSelection'));
}

/** Lets the user pick one file of any kind, which may still lie in a cloud: see `copyPicked`. */
export async function pickDocument(): Promise<PickedDocument | undefined> {
  // Unless told otherwise, a browser writes the whole file out as text, which takes seconds, and a phone
  // stands still until the file is copied.
  const options = { copyToCacheDirectory: false, base64: false };
  const picked = await getDocumentAsync(options).catch(sayUnreadable);
  // An empty list also means that the user thought better of it.
  const document = picked?.assets?.[0];
  if (!document) return undefined;
  const { uri, name, size, mimeType, file } = document;
  rememberFile(uri, file);
  return { uri, name, size, mimeType };
}
