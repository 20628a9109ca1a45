/*
 * Names the dialog for a browser's screen readers and marks it as modal.
 */
import type { GetDialogProps } from './types';

export const getDialogProps: GetDialogProps = (title) => ({
  role: 'dialog',
  'aria-modal': true,
  'aria-label': title,
});
