import { t } from '@/i18n/translate';

import type { ComposerAttachment } from './records';

/** Why what is written can't be sent yet. */
export const getUploadNotice = (files: ComposerAttachment[]) =>
  t(files.some(({ hasFailed }) => hasFailed) ? 'errors.uploadFailed' : 'errors.stillUploading');
