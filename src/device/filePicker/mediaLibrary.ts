/*
 * Opens the phone's media picker, and fetches a choice that was made while the app was being
 * ended.
 */
import { getPendingResultAsync, launchImageLibraryAsync } from 'expo-image-picker';

import type { OpenMediaLibrary, TakeLostChoice } from './types';

export const openMediaLibrary: OpenMediaLibrary = async (options) => {
  const { assets } = await launchImageLibraryAsync({
    allowsMultipleSelection: true,
    quality: 1,
    ...options,
  });
  // Null when the user cancels.
  return assets ?? [];
};

export const takeLostChoice: TakeLostChoice = async () => {
  const choice = await getPendingResultAsync();
  // There may be no pending result, or an error without `assets`: both give an empty list.
  return (choice && 'assets' in choice && choice.assets) || [];
};
