import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { showAlert } from '@/device/alert/alert';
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
  const hasWords = useRef(false);
  const [isHeld, setIsHeld] = useState(false);
  const [isSaved, setIsSaved] = useState(false);
  /** Since the last press in the page. */
  const hasTypedOn = useRef(false);

  const noteWords = (areUnsaved: boolean) => {
    hasWords.current = areUnsaved;
    setIsHeld(areUnsaved);
  };
  /** Gives true when the message tells of typing. */
  const hear = ({ type }: PageMessage) => {
    if (type !== TYPED && type !== PRESSED) return false;
    hasTypedOn.current = type === TYPED;
    if (hasTypedOn.current) noteWords(true);
    return true;
  };
  /**
   * On a slow line members write on after the press that saves: the page has sent none of that.
   */
  const noteSaved = () => {
    noteWords(hasTypedOn.current);
    setIsSaved(true);
  };
  const leaveWhenSure = (leave: () => void, stay = () => {}) => {
    if (!hasWords.current) return leave();
    const keepWriting = () => {
      setIsSaved(false);
      stay();
    };
    const discard = () => {
      noteWords(false);
      leave();
    };
    // The page doesn't say whether it is saving, and that can't be stopped.
    const warning = hasTypedOn.current ? undefined : t('modal.savingGoesOn');
    showAlert(t('modal.discardQuestion'), warning, [
      { text: t('modal.keepWriting'), style: 'cancel', onPress: keepWriting },
      { text: t('modal.discard'), style: 'destructive', onPress: discard },
    ]);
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

  return {
    hear,
    noteSaved,
    /** Until it closes, nothing in the page may save once more. */
    isSaved,
    hasWords: () => hasWords.current,
    leaveWhenSure,
  };
}
