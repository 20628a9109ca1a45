import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';

import type { ShareText } from './types';

/** Browsers without a share sheet copy the text instead. */
export const shareText: ShareText = async (text) => {
  if ('share' in navigator) return navigator.share({ text });
  await window.navigator.clipboard.writeText(text);
  showToast(t('link.copied'));
};
