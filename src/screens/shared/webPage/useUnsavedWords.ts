import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useCustomActionSheet } from '@/components/sheets/useCustomActionSheet';
import { t } from '@/i18n/translate';

import type { PageMessage } from './pageMessage';
import { PRESSED, TYPED } from './pageScripts';

type AskingPage = {
  hasWords: () => boolean;
  leaveWhenSure: (leave: () => void, stay?: () => void) => void;
};

const openPages = new Set<AskingPage>();

/** Asks for each page that would go unasked with all open screens, as for another community. */
export function closeAllWhenSure(close: () => void, stay?: () => void) {
  const page = [...openPages].findLast(({ hasWords }) => hasWords());
  if (page) page.leaveWhenSure(() => closeAllWhenSure(close, stay), stay);
  else close();
}

/** Asks before a page closes in which the member has typed since it was saved. */
export function useUnsavedWords() {
  const navigation = useNavigation();
  const { showActionSheet } = useCustomActionSheet();
  const hasWords = useRef(false);
  const [isHeld, setIsHeld] = useState(false);
  /** Since the last press in the page. */
  const hasTypedOn = useRef(false);

  const noteWords = (areUnsaved: boolean) => {
    hasWords.current = areUnsaved;
    setIsHeld(areUnsaved);
  };
  /** Gives true when the message tells of typing. With any other the page has saved. */
  const hear = ({ type }: PageMessage) => {
    const isReport = type === TYPED || type === PRESSED;
    if (isReport) hasTypedOn.current = type === TYPED;
    // On a slow line members write on after the press that saves: the page has sent none of that.
    if (type !== PRESSED) noteWords(hasTypedOn.current);
    return isReport;
  };
  const leaveWhenSure = (leave: () => void, stay = () => {}) => {
    if (!hasWords.current) return leave();
    showActionSheet(
      {
        message: t('modal.discardQuestion'),
        options: [t('modal.discard'), t('modal.keepWriting')],
        destructiveButtonIndex: 0,
        cancelButtonIndex: 1,
      },
      (index) => {
        if (index !== 0) return stay();
        noteWords(false);
        leave();
      },
    );
  };
  usePreventRemove(isHeld, ({ data }) => leaveWhenSure(() => navigation.dispatch(data.action)));

  const ask = useEffectEvent(leaveWhenSure);
  useEffect(() => {
    const page: AskingPage = {
      hasWords: () => hasWords.current,
      leaveWhenSure: (leave, stay) => ask(leave, stay),
    };
    openPages.add(page);
    return () => void openPages.delete(page);
  }, []);

  return { hear, hasWords: () => hasWords.current, leaveWhenSure };
}
