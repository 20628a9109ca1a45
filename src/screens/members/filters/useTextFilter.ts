import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { Keyboard, type TextInput } from 'react-native';

import {
  setTextFilter,
  type TextFilterKey,
  useMemberFilters,
} from '@/data/members/directoryFilters';

const TYPING_PAUSE_MS = 500;

/** The one text field for all typed filters. The text is debounced. */
export function useTextFilter() {
  const [, setFilters] = useMemberFilters();
  const field = useRef<TextInput>(null);
  // Kept while the field closes, which still shows it.
  const [key, setKey] = useState<TextFilterKey>('name');
  const [isOpen, setIsOpen] = useState(false);
  const [searchText, setSearchText] = useState('');

  const waiting = useRef<{ timer: ReturnType<typeof setTimeout>; apply: () => void }>(undefined);
  const forgetTyping = () => {
    clearTimeout(waiting.current?.timer);
    waiting.current = undefined;
  };
  const leave = useCallback(() => {
    // Cancels the debounced change: the list and its filters outlive this field.
    clearTimeout(waiting.current?.timer);
    waiting.current = undefined;
    setIsOpen(false);
  }, []);
  useFocusEffect(useCallback(() => leave, [leave]));

  const open = (nextKey: TextFilterKey, text = '') => {
    forgetTyping();
    setKey(nextKey);
    setSearchText(text);
    setIsOpen(true);
    field.current?.focus();
  };

  const close = () => {
    waiting.current?.apply();
    setIsOpen(false);
    field.current?.blur();
    Keyboard.dismiss();
  };

  return {
    field,
    searchText,
    /** What the field shows; it may be closing. */
    key,
    editedKey: isOpen ? key : undefined,
    open,
    close,
    type(text: string) {
      forgetTyping();
      setSearchText(text);
      const apply = () => {
        forgetTyping();
        setFilters(setTextFilter(key, text));
      };
      waiting.current = { timer: setTimeout(apply, TYPING_PAUSE_MS), apply };
    },
    clear(clearedKey: TextFilterKey = key) {
      if (clearedKey === key) {
        forgetTyping();
        setSearchText('');
      }
      setFilters(setTextFilter(clearedKey, ''));
    },
  };
}

export type TextFilter = ReturnType<typeof useTextFilter>;
