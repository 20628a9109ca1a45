import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useRef, useState } from 'react';

import { useCustomActionSheet } from '@/components/sheets/useCustomActionSheet';
import { t } from '@/i18n/translate';

/** Asks before a page closes in which the member has typed since it was saved. */
export function useUnsavedWords() {
  const navigation = useNavigation();
  const { showActionSheet } = useCustomActionSheet();
  const hasWords = useRef(false);
  const [isHeld, setIsHeld] = useState(false);

  const noteWords = (areUnsaved: boolean) => {
    hasWords.current = areUnsaved;
    setIsHeld(areUnsaved);
  };
  const leaveWhenSure = (leave: () => void) => {
    if (!hasWords.current) return leave();
    showActionSheet(
      {
        message: t('modal.discardQuestion'),
        options: [t('modal.discard'), t('modal.keepWriting')],
        destructiveButtonIndex: 0,
        cancelButtonIndex: 1,
      },
      (index) => {
        if (index !== 0) return;
        noteWords(false);
        leave();
      },
    );
  };
  usePreventRemove(isHeld, ({ data }) => leaveWhenSure(() => navigation.dispatch(data.action)));

  return { noteWords, leaveWhenSure };
}
