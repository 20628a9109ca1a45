import { getDocumentAsync } from 'expo-document-picker';

import type { OpenMediaLibrary, TakeLostChoice } from './types';

/** The dialog for images gives nothing at all as soon as one of the files is something else. */
export const openMediaLibrary: OpenMediaLibrary = async ({ mediaTypes }) => {
  const type = [mediaTypes ?? 'images'].flat().map((kind) => kind.replace(/s$/, '/*'));
  const { assets } = await getDocumentAsync({ type, multiple: true, base64: false });
  return Promise.all(
    (assets ?? []).map(async ({ uri, file, name: fileName, size: fileSize, mimeType }) => {
      const kind = (['image', 'video'] as const).find((one) => mimeType?.startsWith(one));
      const dimensions = kind === 'image' ? await measure(uri) : { width: 0, height: 0 };
      return { uri, file, fileName, fileSize, mimeType, type: kind, ...dimensions };
    }),
  );
};

/** A page that ends takes its dialog along. */
export const takeLostChoice: TakeLostChoice = async () => [];

/** Gives nothing for what is no picture. */
async function measure(uri: string) {
  const image = new Image();
  const isLoaded = new Promise((resolve) => {
    image.onload = resolve;
    image.onerror = resolve;
  });
  image.src = uri;
  await isLoaded;
  return { width: image.naturalWidth, height: image.naturalHeight };
}
