import type { ViewProps } from 'react-native';

/** What tells screen readers that a view is a dialog, and which one. */
export type GetDialogProps = (
  title: string,
) => Pick<ViewProps, 'role' | 'aria-label' | 'aria-modal'>;
