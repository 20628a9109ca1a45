import { LegendList, type LegendListRef } from '@legendapp/list/react-native';
import {
  type ReactElement,
  type Ref,
  useDeferredValue,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeOut } from 'react-native-reanimated';

import { column } from '@/components/containers/column';
import { RetryView } from '@/components/containers/RetryView';
import { MissingPage } from '@/components/lists/ListEnd';
import { RowBoundary } from '@/components/lists/RowBoundary';
import { InfiniteScrollSpinner } from '@/components/progress/InfiniteScrollSpinner';
import { keyboardInLists } from '@/device/softKeyboard/keyboardInLists';

import { DaySection } from './DaySection';
import { MessagesSkeleton } from './MessagesSkeleton';
import type { MessageRow } from './rows';

export type MessageListHandle = { scrollToNewest: () => void };

type MessageListProps<Message> = {
  ref?: Ref<MessageListHandle>;
  /** The oldest first. */
  rows: MessageRow<Message>[];
  renderMessage: (message: Message, isGrouped: boolean) => ReactElement;
  /** Above all messages. */
  head?: ReactElement | null;
  /** Above the oldest message, once there is none before it. */
  beginning?: ReactElement | null;
  isLoading: boolean;
  /** The messages could not be had; a button asks again. */
  hasFailed: boolean;
  refetchMessages: () => unknown;
  /** The height of what is drawn over the top of the list. */
  paddingTop?: number;
  /** The message to open at, in place of the newest. Give the list another key to open it again. */
  openAtId?: number;
  /** Told when the list's end comes into sight, and when it leaves it. */
  onReachNewest?: (isAtNewest: boolean) => void;

  /** "Next" pages hold older messages, "previous" ones newer. */
  fetchNextPageMessages: () => unknown;
  fetchPreviousPageMessages?: () => unknown;
  hasNextPageMessages: boolean;
  /** A button asks for them again. */
  hasNextPageFailed: boolean;
  hasPreviousPageMessages?: boolean;
  hasPreviousPageFailed?: boolean;
  isRefetchingMessages: boolean;
};

/**
 * The messages of a conversation, drawn from the bottom up. What a member reads stays where it is,
 * whatever comes in above or below; at the newest message the list follows new ones.
 */
export function MessageList<Message extends { id: number | string }>({
  ref,
  rows,
  renderMessage,
  head,
  beginning,
  isLoading,
  hasFailed,
  refetchMessages,
  paddingTop = 0,
  openAtId,
  onReachNewest,
  fetchNextPageMessages,
  fetchPreviousPageMessages,
  hasNextPageMessages,
  hasNextPageFailed,
  hasPreviousPageMessages = false,
  hasPreviousPageFailed = false,
  isRefetchingMessages,
}: MessageListProps<Message>) {
  const [isReady, setIsReady] = useState(false);
  // Deferred: a list that follows at once would pass by the newest messages as they come.
  const canFollow = useDeferredValue(!hasPreviousPageMessages);
  const list = useRef<LegendListRef>(null);
  useImperativeHandle(ref, () => ({
    scrollToNewest() {
      // The list already follows new messages; scrolling would only cause another render.
      if (list.current?.getState().isFollowingEnd) return;
      // Not animated: a message that arrives during the animation would keep the list from reaching
      // its end.
      void list.current?.scrollToEnd({ animated: false });
    },
  }));
  const skeleton = (
    <View style={[styles.list, styles.loading, { paddingTop }]}>
      <MessagesSkeleton />
    </View>
  );
  if (rows.length === 0 && isLoading) return skeleton;
  if (rows.length === 0 && hasFailed) {
    return (
      <View style={[styles.list, { paddingTop }]}>
        <RetryView onRetry={refetchMessages} />
      </View>
    );
  }

  const getMissingPage = (hasFailedToLoad: boolean, fetchPage?: () => unknown) => {
    if (hasFailedToLoad) return <MissingPage onRetry={() => fetchPage?.()} />;
    return isRefetchingMessages ? <InfiniteScrollSpinner /> : null;
  };
  const top = (
    <>
      {/* Not a padding of the list, which at its end would not adjust when the header grows. */}
      <View style={{ height: paddingTop }} />
      {head}
      {hasNextPageMessages ? getMissingPage(hasNextPageFailed, fetchNextPageMessages) : beginning}
    </>
  );
  // A row of its own: above the rows of a short list the library leaves a gap.
  const data: Row<Message>[] = [{ key: TOP, top }, ...rows];
  const index = openAtId
    ? data.findIndex((row) => 'message' in row && row.message.id === openAtId)
    : -1;
  // Without a position the library takes the room away below the newest message.
  const openAt =
    index < 0 ? undefined : { index, viewPosition: 0, viewOffset: paddingTop + ROOM_ABOVE };
  return (
    <View style={styles.list}>
      {/* The list shows nothing until it has measured its rows. */}
      {!isReady && (
        <Animated.View exiting={FadeOut.duration(FADE_MS)} style={StyleSheet.absoluteFill}>
          {skeleton}
        </Animated.View>
      )}
      <Animated.View style={[styles.list, fading, { opacity: isReady ? 1 : 0 }]}>
        <LegendList
          ref={list}
          data={data}
          keyExtractor={getKey}
          itemsAreEqual={isSameRow}
          getItemType={getType}
          renderItem={({ item }) => {
            if ('top' in item) return item.top;
            if (item.title !== undefined) return <DaySection day={item.title} />;
            return (
              <RowBoundary record={item.message}>
                {() => renderMessage(item.message, item.isGrouped)}
              </RowBoundary>
            );
          }}
          // The list draws a row again when the row changes, or when this function does.
          extraData={renderMessage}
          recycleItems
          // The rows in sight are drawn first, those around them once the list is ready.
          drawDistance={isReady ? DRAWN_AHEAD : 0}
          onReady={() => {
            setIsReady(true);
            // Scrolls again: something may have grown since the first render, such as the header by
            // a banner, and moved the messages. The library would also keep scrolling to the former
            // position.
            if (openAt) void list.current?.scrollToIndex({ ...openAt, animated: false });
            else void list.current?.scrollToEnd({ animated: false });
            if (onReachNewest) followEnd(list.current, onReachNewest);
          }}
          estimatedItemSize={64}
          alignItemsAtEnd
          {...(openAt ? { initialScrollIndex: openAt } : { initialScrollAtEnd: true })}
          maintainScrollAtEnd={canFollow}
          maintainVisibleContentPosition={HOLD_MESSAGES}
          // Off while the retry button shows: it moves the end of the list, which would be reached
          // again.
          onStartReached={hasNextPageFailed ? undefined : fetchNextPageMessages}
          onStartReachedThreshold={4}
          onEndReached={hasPreviousPageFailed ? undefined : fetchPreviousPageMessages}
          onEndReachedThreshold={5}
          ListFooterComponent={
            hasPreviousPageMessages
              ? getMissingPage(hasPreviousPageFailed, fetchPreviousPageMessages)
              : null
          }
          {...keyboardInLists}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
          style={styles.list}
        />
      </Animated.View>
    </View>
  );
}

function followEnd(list: LegendListRef | null, listener: (isAtEnd: boolean) => void) {
  const state = list?.getState();
  if (!state) return;
  listener(state.isWithinMaintainScrollAtEndThreshold);
  state.listen('isWithinMaintainScrollAtEndThreshold', listener);
}

const TOP = 'top';

type Row<Message> = MessageRow<Message> | { key: typeof TOP; top: ReactElement };

const getKey = ({ key }: Row<unknown>) => key;
const isSameRow = (before: Row<unknown>, after: Row<unknown>) =>
  Object.entries(after).every(([name, value]) => before[name as keyof typeof before] === value);
const getType = (row: Row<unknown>) => {
  if ('top' in row) return TOP;
  return row.title === undefined ? 'message' : 'day';
};

/** Scroll anchoring: older messages move only what stands above all of them. */
const HOLD_MESSAGES = {
  data: true,
  size: true,
  shouldRestorePosition: ({ key }: Row<unknown>) => key !== TOP,
};

/** In pixels, to both sides of what can be seen. */
const DRAWN_AHEAD = 400;

/** Shows that there is something above the message that the list was opened at. */
const ROOM_ABOVE = 40;

const FADE_MS = 150;
const fading = { transitionProperty: 'opacity', transitionDuration: FADE_MS } as const;

const styles = StyleSheet.create({
  list: { flex: 1, width: '100%' },
  // In a browser the library's list is no flexbox, where only the margin centres.
  content: { ...column, marginInline: 'auto', paddingBottom: 12 },
  loading: { ...column, justifyContent: 'flex-end', overflow: 'hidden' },
});
