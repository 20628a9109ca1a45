/*
 * Gives the press handler for links, which shows a sheet and then opens or copies the address.
 */
import { setStringAsync } from 'expo-clipboard';

import { useCustomActionSheet } from '@/components/sheets/useCustomActionSheet';
import { useOpenUrl } from '@/data/links/useOpenUrl';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';

/** For the tag "a" of drawn markup: a tapped link asks what to do with it. */
export function useLinkSheet() {
  const { showActionSheet } = useCustomActionSheet();
  const { openUrl } = useOpenUrl();
  return {
    onPress(_event: unknown, _normalizedUrl: string, { href = '' }: Record<string, string>) {
      const options = [t('link.actions.open'), t('link.actions.copy'), t('link.actions.cancel')];
      // The index follows the order of the options, so a new entry must move these numbers and
      // cancelButtonIndex too. Cancelling does nothing.
      showActionSheet({ options, cancelButtonIndex: 2 }, async (index) => {
        if (index === 0) void openUrl(href);
        if (index === 1) {
          // The toast waits until the clipboard is written.
          await setStringAsync(href);
          showToast(t('link.copied'));
        }
      });
    },
  };
}
