import { useEffect } from 'react';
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

/**
 * Makes a list ask its query for more, and tell at its end how that goes. As long as there may be
 * more, it passes neither for empty nor for complete.
 */
export function getListEnd(query: ListQuery | undefined, isListEmpty: boolean) {
  if (!query) return undefined;
  return {
    onEndReached: () => void query.fetchNextPage?.(),
    ...((query.hasFailed || query.hasNextPage) && {
      ListEmptyComponent: null,
      ListFooterComponent: <ListEnd query={query} isListEmpty={isListEmpty} />,
    }),
  };
}

/** A spinner while more of a list loads, and another try when it failed. */
function ListEnd({ query, isListEmpty }: { query: ListQuery; isListEmpty: boolean }) {
  const { hasFailed, isFetchingNextPage, hasNextPageFailed } = query;
  const load = () => void (hasFailed ? query.refetch() : query.fetchNextPage?.());
  const isRetryShown = hasFailed || hasNextPageFailed;

  // All of a page may be hidden from the member, and the end of an empty list is never reached.
  const isNextPageDue = isListEmpty && !isFetchingNextPage && !isRetryShown;
  useEffect(() => {
    if (isNextPageDue) load();
  });

  if (isRetryShown) return <MissingPage isWhole={isListEmpty} onRetry={load} />;
  return isFetchingNextPage || isListEmpty ? <InfiniteScrollSpinner /> : null;
}

/** Stands in for the page of a list that could not be had, or for all that the list would show. */
export const MissingPage = ({
  isWhole = false,
  onRetry,
}: {
  isWhole?: boolean;
  onRetry: () => void;
}) => (
  <View style={isWhole ? styles.list : styles.page}>
    <RetryView onRetry={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  list: { flex: 1, minHeight: 320 },
  page: { height: 220 },
});
