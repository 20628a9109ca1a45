import { useRef } from 'react';

import { useOpenUrl } from '@/data/links/useOpenUrl';
import { showAlert } from '@/device/alert/alert';
import { t } from '@/i18n/translate';

/**
 * Opens what the member taps in HTML of others. Where a script leads asks first, one question at a time:
 * it could open a page in the member's name.
 */
export function useHtmlLinks() {
  const { openUrl } = useOpenUrl();
  const isAsking = useRef(false);
  return (url: string, isTapped: boolean) => {
    if (isTapped) return void openUrl(url);
    if (isAsking.current) return;
    isAsking.current = true;
    const answer = (isWanted: boolean) => () => {
      isAsking.current = false;
      if (isWanted) void openUrl(url);
    };
    showAlert(t('link.actions.open'), url, [
      { text: t('link.actions.cancel'), style: 'cancel', onPress: answer(false) },
      { text: t('link.actions.open'), onPress: answer(true) },
    ]);
  };
}
