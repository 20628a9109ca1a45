import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { showAlert } from '@/device/alert/alert';
import { t } from '@/i18n/translate';
import { noteOpenPage } from '@/routes/unsavedPages';

import type { PageMessage } from './pageMessage';

type Words = 'none' | 'typed' | 'saved';

/** Asks before a page closes in which the member has typed since it was opened, unless it has saved. */
export function useUnsavedWords() {
  const navigation = useNavigation();
  // A page that has saved may close in the same moment, before anything is drawn again.
  const latest = useRef<Words>('none');
  const [words, setWords] = useState<Words>('none');
  const note = (now: Words) => {
    latest.current = now;
    setWords(now);
  };

  const hasWords = () => latest.current === 'typed';
  /** Gives true when the message is one of `reportTyping`. */
  const hear = ({ type }: PageMessage) => {
    if (type === 'OPENED') note('none');
    if (type === 'TYPED' && latest.current === 'none') note('typed');
    return type === 'OPENED' || type === 'TYPED';
  };
  const leaveWhenSure = (leave: () => void, stay?: () => void) => {
    if (!hasWords()) return leave();
    const discard = () => {
      // It has saved while the question stood, and closes by itself.
      if (latest.current === 'saved') return stay?.();
      note('none');
      leave();
    };
    showAlert(t('modal.discardQuestion'), undefined, [
      { text: t('modal.keepWriting'), style: 'cancel', onPress: stay },
      { text: t('modal.discard'), style: 'destructive', onPress: discard },
    ]);
  };

  const isHeld = words === 'typed';
  usePreventRemove(isHeld, ({ data }) => leaveWhenSure(() => navigation.dispatch(data.action)));

  const ask = useEffectEvent(leaveWhenSure);
  useEffect(() => noteOpenPage({ hasWords, leaveWhenSure: (leave, stay) => ask(leave, stay) }), []);

  return {
    hear,
    noteSaved: () => note('saved'),
    /** Until it closes, nothing in the page may save once more. */
    isSaved: words === 'saved',
    isHeld,
    hasWords,
    leaveWhenSure,
  };
}
