import type { ImagePickerAsset, ImagePickerOptions } from 'expo-image-picker';

/** Gives what the user has chosen, also files that are neither images nor videos. */
export type OpenMediaLibrary = (
  options: Pick<ImagePickerOptions, 'mediaTypes' | 'selectionLimit' | 'orderedSelection'>,
) => Promise<ImagePickerAsset[]>;

/** Gives, once, what the user has chosen while the system was ending the app. */
export type TakeLostChoice = () => Promise<ImagePickerAsset[]>;
