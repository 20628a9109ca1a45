import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import type { ThreadRow } from './threadRows';

const IN_THE_MIDDLE = 0.5;

/** Between two steps of a keyboard that opens. */
const SETTLING_MS = 100;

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

  const isLeftThere = useRef(true);
  const heightRef = useRef(0);
  const timerRef = useRef<ReturnType<typeof setTimeout>>(undefined);
  const scrollTo = (id: number | undefined, viewPosition = IN_THE_MIDDLE) => {
    isLeftThere.current = true;
    setWanted({ id, viewPosition });
  };
  /**
   * Keeps the row in view when the keyboard opens: at the end of a list there was nothing left to scroll
   * before that.
   */
  const followKeyboard = {
    onScrollBeginDrag() {
      isLeftThere.current = false;
    },
    onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
      const hasShrunk = layout.height < heightRef.current;
      heightRef.current = layout.height;
      if (!hasShrunk || !isThere || !isLeftThere.current) return;
      // Once, when it has opened (debounce). The list learns its new height only after this.
      clearTimeout(timerRef.current);
      timerRef.current = setTimeout(() => void scrollOn(), SETTLING_MS);
    },
  };
  return { listRef, scrollTo, followKeyboard };
}
