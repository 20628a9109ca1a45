import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser';
import { Linking } from 'react-native';

import type { LinkOpener } from './types';

export const openLink: LinkOpener['openLink'] = (url) => Linking.openURL(url);

/** Unless a browser is named, the system hands an address that the app claims back to the app. */
export const openInBrowser: LinkOpener['openInBrowser'] = async (url) => {
  const { preferredBrowserPackage } = await getCustomTabsSupportingBrowsersAsync();
  return openBrowserAsync(url, { browserPackage: preferredBrowserPackage });
};
