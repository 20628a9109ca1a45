import { openBrowserAsync } from 'expo-web-browser';
import { Linking } from 'react-native';

import type { LinkOpener } from './types';

export const openLink: LinkOpener['openLink'] = (url) => Linking.openURL(url);

export const openInBrowser: LinkOpener['openInBrowser'] = (url) => openBrowserAsync(url);
