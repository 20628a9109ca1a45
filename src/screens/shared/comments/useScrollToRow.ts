import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import type { ThreadRow } from './threadRows';

const IN_THE_MIDDLE = 0.5;

/** Until the keyboard that a press has called is open. */
const KEYBOARD_MS = 1000;

/** Brings a comment or a reply into view, as soon as it is among the rows. */
export function useScrollToRow(rows: ThreadRow[], firstId?: number) {
  const listRef = useRef<FlashListRef<ThreadRow>>(null);
  // A record of its own for each request, so that the same row can be asked for again.
  const [wanted, setWanted] = useState({ id: firstId, viewPosition: IN_THE_MIDDLE });
  const index = rows.findIndex(({ id }) => id === String(wanted.id));
  const isThere = index >= 0;

  const scrollOn = async () => {
    const list = listRef.current;
    if (!list) return;
    const { viewPosition } = wanted;
    await list.scrollToIndex({ index, viewPosition, animated: true });
    // The row's height is known only now that it is in view. A text longer than the window is read
    // from its beginning.
    const { height = 0 } = list.getLayout(index) ?? {};
    if (height > list.getWindowSize().height) await list.scrollToIndex({ index, animated: true });
  };
  const scroll = useEffectEvent(scrollOn);
  useEffect(() => {
    if (isThere) void scroll();
  }, [wanted, isThere]);

  const askedAt = useRef(0);
  const heightRef = useRef(0);
  const timerRef = useRef<ReturnType<typeof setTimeout>>(undefined);
  const scrollTo = (id: number | undefined, viewPosition = IN_THE_MIDDLE) => {
    askedAt.current = performance.now();
    setWanted({ id, viewPosition });
  };
  /** The keyboard may have covered the row: nothing is left to scroll at the end of a list before it opens. */
  const onListLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // It grows when the member scrolls, which closes the keyboard.
    const hasShrunk = layout.height < heightRef.current;
    heightRef.current = layout.height;
    if (!hasShrunk || !isThere || performance.now() - askedAt.current > KEYBOARD_MS) return;
    // Once, when it has opened (debounce). The list learns its new height only after this.
    clearTimeout(timerRef.current);
    timerRef.current = setTimeout(() => void scrollOn(), 100);
  };
  return { listRef, scrollTo, onListLayout };
}
