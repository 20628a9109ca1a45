/*
 * Saves a remote file in a folder the member picks, telling of each stage by toast. A failed
 * download or save ends in a toast and a report, not in a rejection.
 */
import { captureMessage } from '@/config/crashReporting/crashReporting';
import { chooseFolder, downloadFile, saveToFolder } from '@/device/fileSaving/fileSaving';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';

import { plainFileName } from './plainFileName';

/** The one way in which the app saves a remote file where the member finds it again. */
export const downloadFileFromUrl = async (
  url: string,
  fileName: string,
  fileType = 'application/pdf',
): Promise<void> => {
  // Asked for first, so that nothing is fetched when there is nowhere to put it.
  const folder = await chooseFolder();
  if (!folder) {
    showToast(t('post.permissionNotGranted'));
    return;
  }

  showToast(t('post.downloadStarted'));
  // Tells the report which of the two calls failed, as both end in the same catch.
  let step = 'download';
  try {
    const file = await downloadFile(url, { 'content-type': fileType });
    step = 'saving';
    await saveToFolder(folder, file, plainFileName(fileName));
    showToast(t('post.downloadSuccess'));
  } catch {
    showToast(t('post.downloadError'));
    captureMessage(`File download error: ${step}`, { level: 'warning' });
  }
};
