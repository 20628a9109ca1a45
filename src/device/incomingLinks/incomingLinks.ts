/*
 * Passes on the links that React Native's `Linking` reports, both the one at launch and those that
 * arrive later.
 */
import { Linking } from 'react-native';

import type { IncomingLinks } from './types';

export const getLaunchLink: IncomingLinks['getLaunchLink'] = () => Linking.getInitialURL();

export const onIncomingLink: IncomingLinks['onIncomingLink'] = (listener) => {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
};
