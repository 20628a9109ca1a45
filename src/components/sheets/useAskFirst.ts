import { t } from '@/i18n/translate';

import { useCustomActionSheet } from './useCustomActionSheet';

type Question = { title?: string; message?: string; action: string };

/** Asks before something that can't be undone. */
export function useAskFirst() {
  const { showActionSheet } = useCustomActionSheet();
  return ({ action, ...question }: Question, act: () => void) =>
    showActionSheet(
      {
        ...question,
        options: [action, t('common.cancel')],
        destructiveButtonIndex: 0,
        cancelButtonIndex: 1,
      },
      (index) => index === 0 && act(),
    );
}
