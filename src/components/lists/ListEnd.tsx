import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { RetryView } from '../containers/RetryView';
import { InfiniteScrollSpinner } from '../progress/InfiniteScrollSpinner';

/** The query whose records a list shows. Those that read page by page know of the next one. */
export type ListQuery = {
  /** Not even the first records could be had. */
  hasFailed: boolean;
  refetch: () => Promise<unknown>;
  hasNextPage?: boolean;
  isFetchingNextPage?: boolean;
  hasNextPageFailed?: boolean;
  fetchNextPage?: () => unknown;
};

type End = {
  query?: ListQuery;
  isListEmpty: boolean;
  /** What stands below the rows. */
  footer?: ReactNode;
};

/** Stands around each list that has `getListEnd`. */
export const ListEndContext = createContext<End>({ isListEmpty: false });

/**
 * The props of a `List` whose query has failed or has more pages: its end shows a spinner or a
 * retry button, and no text for an empty list. The props never change, so that a loading page draws
 * only the end again, and scrolling drops no frames.
 */
export const getListEnd = (query: ListQuery | undefined) =>
  query?.hasFailed || query?.hasNextPage ? UNFINISHED : undefined;

/**
 * What loads more when the end is reached, for each list that has `getListEnd`. After a failure only
 * the member asks: the retry button moves the end, and rows that are made anew at each drawing report
 * it again, so the list would ask without end.
 */
export const getEndListener = (query: ListQuery | undefined) =>
  query?.hasNextPageFailed ? undefined : query?.fetchNextPage;

const UNFINISHED = { ListEmptyComponent: null, ListFooterComponent: ListEnd };

/** A spinner while more of a list loads, and another try when it failed. */
function ListEnd() {
  const { query, isListEmpty, footer } = useContext(ListEndContext);
  if (!query) return null;
  return (
    <>
      <QueryEnd query={query} isListEmpty={isListEmpty} />
      {/* The footer may be loaded, but it isn't the end while rows are missing above it. */}
      {query.hasFailed && footer}
    </>
  );
}

function QueryEnd({ query, isListEmpty }: { query: ListQuery; isListEmpty: boolean }) {
  const { hasFailed, isFetchingNextPage, hasNextPageFailed } = query;
  const load = () => (hasFailed ? query.refetch() : query.fetchNextPage?.());
  const isRetryShown = hasFailed || hasNextPageFailed;

  // Loads the next page itself when all rows of the former ones are hidden from the member: an
  // empty list never reports that its end is reached.
  const isNextPageDue = isListEmpty && !isFetchingNextPage && !isRetryShown;
  useEffect(() => {
    if (isNextPageDue) void load();
  });

  if (isRetryShown) return <MissingPage isWhole={isListEmpty} onRetry={load} />;
  return isFetchingNextPage || isListEmpty ? <InfiniteScrollSpinner /> : null;
}

type MissingPageProps = { isWhole?: boolean; onRetry: () => unknown };

/**
 * Stands in for the page of a list that could not be had, or for all that the list would show. It
 * keeps its height while it asks again, or a second tap would open the row that moves there.
 */
export function MissingPage({ isWhole = false, onRetry }: MissingPageProps) {
  const [isAsking, setIsAsking] = useState(false);
  const retry = async () => {
    setIsAsking(true);
    await onRetry();
    setIsAsking(false);
  };
  return (
    <View style={isWhole ? styles.list : styles.page}>
      {isAsking ? (
        <InfiniteScrollSpinner />
      ) : (
        <RetryView hasBackground={false} onRetry={() => void retry()} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, minHeight: 320, justifyContent: 'center' },
  page: { height: 220, justifyContent: 'center' },
});
