import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import type { ThreadRow } from './threadRows';

const IN_THE_MIDDLE = 0.5;

/** Between two steps of a keyboard that opens. */
const SETTLING_MS = 100;

const ROUNDING = 1;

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

  const scrollTo = (id: number | undefined, viewPosition = IN_THE_MIDDLE) =>
    setWanted({ id, viewPosition });

  const settledHeight = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  /**
   * Brings the row back when the keyboard has covered it: at the end of a list there was nothing left to
   * scroll before that. A member who has scrolled away stays there.
   */
  const onListLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // Debounce: the keyboard opens in steps, and the list learns its new height only after this.
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      const before = settledHeight.current;
      settledHeight.current = layout.height;
      const list = listRef.current;
      const row = isThere ? list?.getLayout(index) : undefined;
      if (!list || !row || layout.height >= before) return;
      const top = list.getFirstItemOffset() + row.y - list.getAbsoluteLastScrollOffset();
      const wasInView = top > 0 && top < before;
      if (wasInView && top + row.height > layout.height + ROUNDING) void scrollOn();
    }, SETTLING_MS);
  };
  return { listRef, scrollTo, onListLayout };
}
