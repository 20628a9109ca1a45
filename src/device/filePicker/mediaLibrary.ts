import { launchImageLibraryAsync } from 'expo-image-picker';

import type { OpenMediaLibrary } from './types';

export const openMediaLibrary: OpenMediaLibrary = async (options) => {
  const { assets } = await launchImageLibraryAsync({
    allowsMultipleSelection: true,
    quality: 1,
    ...options,
  });
  return assets ?? [];
};
