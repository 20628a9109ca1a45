import type { LinkConfig } from '@/config/addresses/communityLinks';
import { appConfig } from '@/config/appConfig';
import { addBreadcrumb } from '@/config/crashReporting/crashReporting';
import { openLink } from '@/device/linkOpener/linkOpener';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';

/**
 * Links come from anybody who writes in a community or runs one. Other schemes than these start
 * whatever the device has for them.
 */
const PLAIN_SCHEMES = ['http', 'https', 'mailto', 'tel'];

function isAllowed(target: string, config: LinkConfig) {
  const scheme = /^([a-z][a-z\d+.-]*):/i.exec(target)?.[1]?.toLowerCase();
  return (
    scheme !== undefined &&
    [...PLAIN_SCHEMES, 'kovalo', config.scheme, appConfig.scheme].includes(scheme)
  );
}

/** Opens what a link stands for, or the link as it is, and tells the member when nothing can. */
export async function openTarget(
  url: string,
  findTarget: () => string | undefined = () => url,
  config: LinkConfig = appConfig,
) {
  try {
    const target = findTarget();
    if (target === undefined) return url;
    if (!isAllowed(target, config)) throw new Error('No link');
    // Not asked beforehand: Android denies knowing the apps for mail and calls, and opens them.
    return await openLink(target);
  } catch {
    addBreadcrumb({
      category: 'open url - can;t',
      message: `Unable to open url: ${url}`,
      level: 'info',
    });
    showToast(t('errors.unableToOpenURL'));
    return false;
  }
}
