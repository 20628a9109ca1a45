import { useCustomActionSheet } from '@/components/sheets/useCustomActionSheet';
import { t } from '@/i18n/translate';

/** Asks before a completed lesson counts as open again. */
export function useAskToReopen(reopen: () => void) {
  const { showActionSheet } = useCustomActionSheet();
  return () =>
    showActionSheet(
      {
        title: t('course.lesson.notComplete'),
        options: [t('course.lesson.markAsIncomplete'), t('course.lesson.cancel')],
        cancelButtonIndex: 1,
      },
      (index) => {
        if (index === 0) reopen();
      },
    );
}
