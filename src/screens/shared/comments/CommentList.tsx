import type { ReactElement } from 'react';

import { RetryView } from '@/components/containers/RetryView';
import { List } from '@/components/lists/List';

import { CommentCard } from './CommentCard';
import { CommentCardSkeleton } from './CommentCardSkeleton';
import { MoreReplies } from './MoreReplies';
import { ReplyCard } from './ReplyCard';
import type { ThreadRow } from './threadRows';
import type { CommentThread } from './useCommentThread';

type CommentPages = {
  isLoading: boolean;
  hasFailed: boolean;
  isFetchingNextPage: boolean;
  onEndReached: () => void;
  refetchComments: () => unknown;
};

type CommentListProps = {
  thread: CommentThread & Partial<CommentPages>;
  /** What is commented on. */
  ListHeaderComponent: ReactElement;
  refreshing?: boolean;
  onRefresh?: () => void;
  highlightedReplyId?: number;
};

/** Comments with their replies, below what they are about. */
export function CommentList({ thread, highlightedReplyId, ...listProps }: CommentListProps) {
  const { canComment, startReply, likeComment, openOptions, getMoreReplies } = thread;

  const renderRow = ({ item }: { item: ThreadRow }) => {
    if (item.type === 'more') {
      const { parent } = item;
      return <MoreReplies isLoading={item.isLoading} onPress={() => getMoreReplies(parent)} />;
    }
    const { comment } = item;
    const parent = item.type === 'reply' ? item.parent : comment;
    const actions = {
      onLike: () => likeComment(comment),
      onReply: canComment ? () => startReply(comment, parent) : undefined,
      onPressOptions: () => openOptions(comment),
    };
    if (item.type === 'comment') return <CommentCard {...actions} comment={comment} />;
    return (
      <ReplyCard {...actions} reply={comment} shouldHighlight={comment.id === highlightedReplyId} />
    );
  };

  return (
    <List
      {...listProps}
      ref={thread.listRef}
      data={thread.rows}
      renderItem={renderRow}
      getItemType={({ type }) => type}
      isFetchingNextPage={thread.isFetchingNextPage}
      onEndReached={thread.onEndReached}
      onEndReachedThreshold={0.3}
      keyboardDismissMode="on-drag"
      showsVerticalScrollIndicator={false}
      ListEmptyComponent={<NoComments {...thread} />}
    />
  );
}

function NoComments({ isLoading, hasFailed, refetchComments }: Partial<CommentPages>) {
  if (isLoading) return <CommentCardSkeleton />;
  // Else the post would seem to have none.
  return hasFailed ? <RetryView onRetry={() => void refetchComments?.()} /> : null;
}
