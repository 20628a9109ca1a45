import { type ReactElement, useEffect, useRef } from 'react';

import { List } from '@/components/lists/List';
import type { ListQuery } from '@/components/lists/ListEnd';

import { CommentCardSkeleton } from './CommentCardSkeleton';
import { CommentRow } from './CommentRow';
import { MoreReplies } from './MoreReplies';
import type { ThreadRow } from './threadRows';
import type { CommentThread } from './useCommentThread';

type Loading = { isLoading: boolean; query: ListQuery };

type CommentListProps = {
  thread: CommentThread & Partial<Loading>;
  /** What is commented on. */
  ListHeaderComponent: ReactElement;
  refreshing?: boolean;
  onRefresh?: () => void;
  highlightedReplyId?: number;
};

/** Comments with their replies, below what they are about. */
export function CommentList({ thread, highlightedReplyId, ...listProps }: CommentListProps) {
  const { canComment, listRef, onListLayout, rows } = thread;
  const latestThread = useRef(thread);
  useEffect(() => {
    latestThread.current = thread;
  }, [thread]);

  const renderRow = ({ item }: { item: ThreadRow }) => {
    if (item.type === 'more') {
      const { parent } = item;
      const load = () => latestThread.current.getMoreReplies(parent);
      return <MoreReplies isLoading={item.isLoading} onPress={load} />;
    }
    return (
      <CommentRow
        comment={item.comment}
        parentId={item.type === 'reply' ? item.parent.id : undefined}
        thread={latestThread}
        canReply={canComment}
        shouldHighlight={item.comment.id === highlightedReplyId}
      />
    );
  };

  return (
    <List
      {...listProps}
      ref={listRef}
      onLayout={onListLayout}
      data={rows}
      renderItem={renderRow}
      getItemType={({ type }) => type}
      query={thread.query}
      onEndReachedThreshold={0.3}
      keyboardDismissMode="on-drag"
      showsVerticalScrollIndicator={false}
      ListEmptyComponent={thread.isLoading ? <CommentCardSkeleton /> : null}
    />
  );
}
