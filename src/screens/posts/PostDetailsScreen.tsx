/*
 * Loads a post and its comments and shows them as one list, with the post as its header and the
 * composer below. The outer component only settles the params and the key, and the inner one runs
 * the queries and hooks. A failure replaces the list with a retry view or a not-found view. The
 * head and the confirmation sheet share one ref, through which the head can reach a sheet drawn
 * outside the list.
 */
import { useRef } from 'react';

import { usePullToRefresh } from '@/api/query/usePullToRefresh';
import { RetryView } from '@/components/containers/RetryView';
import type { SheetHandle } from '@/components/sheets/useModalHandle';
import { useGetPostApi } from '@/data/posts/queries';
import { useLeaveOtherSpace } from '@/data/spaces/useEnterSpace';
import type { EmbeddableScreenProps, EmbeddedParams } from '@/routes/routes';
import { CommentComposer } from '@/screens/comments/CommentComposer';
import { CommentList } from '@/screens/comments/CommentList';
import { ModerationProvider } from '@/screens/moderation/ModerationProvider';

import { EventConfirmationBottomSheet } from './event/EventConfirmationBottomSheet';
import { usePostHeader } from './header/usePostHeader';
import { PostDetailsSkeleton } from './PostDetailsSkeleton';
import { PostHead } from './PostHead';
import { PostNotFound } from './PostNotFound';
import { usePostComments } from './usePostComments';
import { usePostFailure } from './usePostFailure';
import { usePostView } from './usePostView';

/** One post or event with its comments. */
export function PostDetailsScreen({
  route,
  paramsFromProps,
}: EmbeddableScreenProps<'PostDetailsScreen'>) {
  // Params passed as props win over those of the route, for when the screen is embedded in
  // another.
  const params = paramsFromProps ?? route?.params;
  if (!params) return null;
  // Text that was typed for one post must not end up below another.
  return <PostDetails key={params.postId} {...params} />;
}

function PostDetails({
  postId,
  spaceId,
  awaitsComment = false,
  ...origin
}: EmbeddedParams['PostDetailsScreen']) {
  const postQuery = useGetPostApi({ postId, spaceId });
  const { data: post, refetch } = postQuery;
  const comments = usePostComments({ postId: Number(postId), post });
  // While a comment is awaited, the thread says that nobody can comment and that nothing has been
  // typed.
  const thread = awaitsComment ? { ...comments, canComment: false, hasWords: false } : comments;
  const confirmationSheet = useRef<SheetHandle>(null);
  // Pulling down and retrying both fetch the post and its comments together.
  const reload = () => Promise.all([refetch(), thread.refetchComments()]);
  const pull = usePullToRefresh(reload);
  usePostView(post);
  useLeaveOtherSpace(spaceId);

  // Taken from `thread`, not from `comments`, so the override above counts here too.
  const { hasWords } = thread;
  const failure = usePostFailure([postQuery], { ...origin, hasWords });
  // One that was deleted may still be held.
  usePostHeader({ post: failure ? undefined : post, refetchPost: refetch, ...origin });
  // The early returns stand below the last hook, since React needs the same hooks to run in every
  // render. This one comes first, so a failed connection offers a retry instead of claiming that
  // the post is gone.
  if (failure === 'unreachable') return <RetryView onRetry={() => void reload()} />;
  // A notification may leave the space out, without which no post can be asked for.
  if (failure || !Number(spaceId)) {
    // The composer stays if something was typed, so the words aren't lost with the post.
    return (
      <>
        <PostNotFound />
        {hasWords && <CommentComposer thread={thread} />}
      </>
    );
  }

  return (
    <>
      <ModerationProvider>
        <CommentList
          thread={thread}
          {...pull}
          ListHeaderComponent={
            post?.id ? (
              <PostHead
                post={post}
                bottomSheetRef={confirmationSheet}
                onComment={thread.startComment}
              />
            ) : (
              <PostDetailsSkeleton />
            )
          }
        />
        <CommentComposer thread={thread} />
      </ModerationProvider>
      <EventConfirmationBottomSheet bottomSheetRef={confirmationSheet} post={post} />
    </>
  );
}
