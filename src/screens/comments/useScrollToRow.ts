import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import type { ThreadRow } from './threadRows';

type RowList = FlashListRef<ThreadRow>;

const IN_THE_MIDDLE = 0.5;

/** Between two steps of a keyboard that opens, or of a list that scrolls. */
const SETTLING_MS = 100;

const ROUNDING = 1;

/** Brings a comment or a reply into view, as soon as it is among the rows. */
export function useScrollToRow(rows: ThreadRow[], firstId?: number) {
  const listRef = useRef<RowList>(null);
  // A record of its own for each request, so that the same row can be asked for again.
  const [wanted, setWanted] = useState({ id: firstId, viewPosition: IN_THE_MIDDLE });
  const isThere = rows.some(({ id }) => id === String(wanted.id));
  /** Where the list stands since it was scrolled here; undefined once the member has scrolled on. */
  const restingOffset = useRef<number>(undefined);
  const scrolling = useRef<Promise<void>>(undefined);
  const latest = useRef(wanted);

  const scrollOn = async () => {
    const list = listRef.current;
    if (!list) return;
    const rowId = String(wanted.id);
    latest.current = wanted;
    const isLatest = () => latest.current === wanted;
    await scrollToRow(list, rowId, wanted.viewPosition, isLatest);
    if (!isLatest()) return;
    restingOffset.current = isInView(list, rowId) ? list.getAbsoluteLastScrollOffset() : undefined;
  };
  const startScrolling = () => {
    scrolling.current = scrollOn();
  };
  const scroll = useEffectEvent(startScrolling);
  useEffect(() => {
    if (isThere) scroll();
  }, [wanted, isThere]);

  const scrollTo = (id: number | undefined, viewPosition = IN_THE_MIDDLE) =>
    setWanted({ id, viewPosition });

  const settledHeight = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  /**
   * Brings the row back when the keyboard has covered it: at the end of a list there was nothing left to
   * scroll before that. A member who has scrolled on stays there.
   */
  const onListLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // Debounce: the keyboard opens in steps, and the list learns its new height only after this.
    clearTimeout(timer.current);
    timer.current = setTimeout(async () => {
      const growth = layout.height - settledHeight.current;
      settledHeight.current = layout.height;
      await scrolling.current;
      const list = listRef.current;
      if (!list || restingOffset.current === undefined) return;
      const offset = list.getAbsoluteLastScrollOffset();
      // At its end a list moves by as much as it has grown.
      const moved = restingOffset.current - offset;
      const isResting = moved >= -ROUNDING && moved <= Math.max(0, growth) + ROUNDING;
      restingOffset.current = isResting ? offset : undefined;
      if (isResting && growth < 0 && !isInView(list, String(wanted.id))) startScrolling();
    }, SETTLING_MS);
  };
  return { listRef, scrollTo, onListLayout };
}

/** The rows may have changed since the list was asked to scroll. */
const findIndex = (list: RowList, rowId: string) =>
  list.props.data?.findIndex(({ id }) => id === rowId) ?? -1;

/** What doesn't fit is in view when it can be read from its beginning. */
function isInView(list: RowList, rowId: string) {
  const row = list.getLayout(findIndex(list, rowId));
  if (!row) return false;
  const top = list.getFirstItemOffset() + row.y - list.getAbsoluteLastScrollOffset();
  const room = list.getWindowSize().height;
  return top >= -ROUNDING && top + Math.min(row.height, room) <= room + ROUNDING;
}

/** Gives up once another row is wanted: the two would take the list from each other. */
async function scrollToRow(
  list: RowList,
  rowId: string,
  viewPosition: number,
  isWanted: () => boolean,
) {
  const measure = () => {
    const { y = 0, height = 0 } = list.getLayout(findIndex(list, rowId)) ?? {};
    return { y, height, room: list.getWindowSize().height };
  };
  const isSame = (one: ReturnType<typeof measure>, other: ReturnType<typeof measure>) =>
    one.y === other.y && one.height === other.height && one.room === other.room;
  let before;
  let now = measure();
  do {
    before = now;
    // What doesn't fit is read from its beginning.
    const position = now.height > now.room ? 0 : viewPosition;
    const index = findIndex(list, rowId);
    await list.scrollToIndex({ index, viewPosition: position, animated: true });
    await standStill(list);
    now = measure();
    // Once more when its height is known only now, when others came in above it, or when the keyboard
    // opened. Without that, it is the member who has scrolled on.
  } while (isWanted() && !isInView(list, rowId) && !isSame(before, now));
}

async function standStill(list: RowList) {
  let offset;
  do {
    offset = list.getAbsoluteLastScrollOffset();
    await new Promise((resolve) => setTimeout(resolve, SETTLING_MS));
  } while (offset !== list.getAbsoluteLastScrollOffset());
}
