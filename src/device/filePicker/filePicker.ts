import { getDocumentAsync } from 'expo-document-picker';
import { launchImageLibraryAsync } from 'expo-image-picker';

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
export async function pickMedia(): Promise<PickedMedia[]> {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: ['images', 'videos'],
    allowsMultipleSelection: true,
    quality: 1,
  });
  return (assets ?? []).map(
    ({ uri, type, width, height, fileSize, fileName, mimeType, assetId }) => ({
      uri,
      type: type === 'video' ? 'video' : 'image',
      width,
      height,
      fileSize,
      fileName,
      mimeType,
      assetId,
    }),
  );
}

/** Lets the user pick one file of any kind. Gives a copy that stays readable. */
export async function pickDocument(): Promise<PickedDocument | undefined> {
  // A browser gives an empty list when the user thinks better of it.
  const document = (await getDocumentAsync({ copyToCacheDirectory: true })).assets?.[0];
  if (!document) return undefined;
  const { uri, name, size, mimeType } = document;
  return { uri, name, size, mimeType };
}
