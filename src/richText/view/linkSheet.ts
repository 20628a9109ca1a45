/*
 * Builds the press handler for links in a rendered rich text. A tap shows an action sheet, and the
 * chosen row opens the link or copies it. An opener given by the caller takes the place of the one
 * here.
 */
import { setStringAsync } from 'expo-clipboard';

import { urlWithoutProtocol } from '@/config/addresses/urlParts';
import { openLink } from '@/device/linkOpener/linkOpener';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';

export type ShowActionSheet = (
  options: { options: string[]; cancelButtonIndex: number },
  onSelect: (index?: number) => void,
) => void;

export type OpenUrl = (url: string) => unknown;

/**
 * When the link cannot be opened as it stands, the rest after its protocol is tried as a path on
 * the host.
 */
const openWithoutApp = async (url: string, host: string) => {
  try {
    await openLink(url);
  } catch {
    await openLink(`https://${host}/${urlWithoutProtocol(url)}`);
  }
};

/** A tapped link asks what to do with it. */
export const getRenderersProps = (
  host: string,
  showActionSheet: ShowActionSheet,
  openUrl?: OpenUrl,
) => ({
  a: {
    onPress: (_event: unknown, _normalizedUrl: string, { href = '' }: Record<string, string>) => {
      const options = [t('link.actions.open'), t('link.actions.copy'), t('link.actions.cancel')];
      // The index counts along the options above, so 2 or a missing index does nothing.
      showActionSheet({ options, cancelButtonIndex: 2 }, async (index) => {
        if (index === 0 && openUrl) openUrl(href);
        else if (index === 0) await openWithoutApp(href, host);
        if (index === 1) {
          await setStringAsync(href);
          showToast(t('link.copied'));
        }
      });
    },
  },
});
