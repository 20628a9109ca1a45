import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import type { AppNavigation } from '@/routes/routes';

import { showOutside } from './useOwnPages';

/** Stands where a web view would: opens the page in the system's browser and closes the screen. */
export function ForeignPage({ url }: { url: string }) {
  const navigation = useNavigation<AppNavigation>();

  const giveAway = useEffectEvent(async () => {
    await showOutside(url);
    if (navigation.isFocused()) navigation.goBack();
  });
  useEffect(() => void giveAway(), [url]);

  return null;
}
