import type { GetDialogProps } from './types';

/** A name on a view would hide the texts in it from the phone's screen reader, which reads them at once. */
export const getDialogProps: GetDialogProps = () => ({});
