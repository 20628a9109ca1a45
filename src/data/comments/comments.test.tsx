import { act, renderHook, waitFor } from '@testing-library/react-native';

import { fetchRequest } from '@/api/fetchRequest';
import type { PagedResponse } from '@/api/query/paging';
import { setStorageToken } from '@/api/storage';
import { route } from '@/api/urls/build';
import {
  getCommentsUrl,
  getDeleteCommentUrl,
  getMoreRepliesUrl,
  getReplyACommentUrlWithoutQueryParams,
} from '@/api/urls/comments';
import { getHomeUrl } from '@/api/urls/home';
import { getDeletePostUrl } from '@/api/urls/posts';
import { useBlockedUsersContext } from '@/data/members/BlockedUsersContext';
import { useGetPostApi } from '@/data/posts/queries';
import type { Post } from '@/data/posts/records';
import { useCommunityId } from '@/data/session/useCommunityId';
import { showAlert } from '@/device/alert/alert';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';
import { write } from '@/testing/outgoing';
import { InApp, signInToPlatform } from '@/testing/platform';

import { patchComment, refetchComments } from './cache';
import { getRequestBody } from './getRequestBody';
import {
  useCommentAPostApi,
  useCommentLikeMutation,
  useDeleteCommentApi,
  useDeleteCommentReplyApi,
  useReplyACommentApi,
} from './mutations';
import { useGetCommentsApi } from './queries';
import type { Comment } from './records';
import { useReplies } from './useReplies';

jest.mock('@/config/crashReporting/crashReporting');
jest.mock('@/device/alert/alert');
jest.mock('@/device/toast/showToast');

const text = (plainTextBody: string) => ({
  plainTextBody: `<div>${plainTextBody}</div>`,
  sgids: [],
});

/** Opens the thread of a post that nobody has commented on yet. */
async function openThread() {
  const platform = await signInToPlatform();
  const home = getHomeUrl({ communityId: 1, pageParam: 1 });
  const { records } = await fetchRequest<PagedResponse<Post>>(home, {}, true);
  const post = records.find((one) => one.comment_count === 0 && one.is_comments_enabled)!;
  const place = { postId: post.id, spaceId: post.space.id };

  const { result, unmount } = renderHook(
    () => {
      const communityId = useCommunityId();
      const list = useGetCommentsApi({ postId: post.id });
      return {
        ...useCommentAPostApi(),
        ...useReplyACommentApi(),
        ...useCommentLikeMutation(),
        ...useDeleteCommentApi(place),
        ...useDeleteCommentReplyApi(place),
        ...useReplies(communityId, list.comments),
        ...useBlockedUsersContext(),
        ...list,
        post: useGetPostApi(place).data,
      };
    },
    { wrapper: InApp },
  );
  await waitFor(() => expect(result.current.post?.id).toBe(post.id));
  await waitFor(() => expect(result.current.isLoading).toBe(false));

  const getText = ({ tiptap_body }: Comment) => tiptap_body?.kovalo_ios_fallback_text?.trim();
  const now = () => ({ ...result.current, post: result.current.post! });
  const asComment = (words: string) => ({ outgoing: write(words), postId: post.id });
  return {
    ...platform,
    now,
    unmount,
    comment: (words: string) =>
      act(async () => now().commentAPost({ ...asComment(words), post: now().post })),
    reply: (words: string) =>
      act(async () => {
        const [{ id: commentId }] = now().comments as [Comment];
        return now().replyAComment({ ...asComment(words), commentId, post: now().post });
      }),
    comments: () => now().comments.map(getText),
    replies: () => now().getReplies(now().comments[0]!).replies.map(getText),
    showMore: () => act(async () => now().getMoreReplies(now().comments[0]!)),
  };
}

const numbers = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => String(from + index));

beforeEach(() => jest.clearAllMocks());

test('replies come page by page; new and deleted ones leave no gap and no repeat', async () => {
  const thread = await openThread();
  await thread.comment('First');
  await thread.comment('Second');
  await waitFor(() => expect(thread.comments()).toEqual(['Second', 'First']));
  const [comment] = thread.now().comments as [Comment];
  await thread.reply('1');
  await waitFor(() => expect(thread.replies()).toEqual(['1']));
  // Others write, too.
  const url = getReplyACommentUrlWithoutQueryParams({ communityId: 1, commentId: comment.id });
  for (const number of numbers(2, 13)) {
    await fetchRequest(url, { method: 'POST', body: getRequestBody(text(number)) }, true);
  }
  await act(async () => thread.now().refetch());
  await waitFor(() => expect(thread.replies()).toEqual(numbers(1, 3)));

  await thread.showMore();
  await waitFor(() => expect(thread.replies()).toEqual(numbers(1, 10)));
  await thread.reply('14');
  await waitFor(() => expect(thread.replies()).toEqual([...numbers(1, 10), '14']));

  const fifth = thread.now().getReplies(comment).replies[4]!;
  await act(async () =>
    thread.now().deleteCommentReply({ commentId: comment.id, replyId: fifth.id }),
  );
  const rest = [...numbers(1, 4), ...numbers(6, 14)];
  await waitFor(() => expect(thread.replies()).toEqual([...rest.slice(0, 10), '14']));
  await thread.showMore();
  await waitFor(() => expect(thread.replies()).toEqual(rest));
  expect(thread.now().comments).toMatchObject([{ replies_count: 13 }, { replies_count: 0 }]);

  await act(async () => thread.now().deleteComment({ comment: thread.now().comments[0]! }));
  await waitFor(() => expect(thread.comments()).toEqual(['First']));
  await waitFor(() => expect(thread.now().post.comment_count).toBe(1));
  thread.unmount();
});

test('more replies show also when ten came along with the comment', async () => {
  const thread = await openThread();
  await thread.comment('First');
  await waitFor(() => expect(thread.comments()).toEqual(['First']));
  const [{ id: commentId, post_id: postId }] = thread.now().comments as [Comment];
  const url = getReplyACommentUrlWithoutQueryParams({ communityId: 1, commentId });
  for (const number of numbers(1, 12)) {
    await fetchRequest(url, { method: 'POST', body: getRequestBody(text(number)) }, true);
  }
  const ten = getMoreRepliesUrl({ communityId: 1, commentId, pageParam: 1 });
  const { records: replies } = await fetchRequest<PagedResponse<Comment>>(ten, {}, true);
  await act(async () => void patchComment(1, postId, commentId, () => ({ replies })));
  expect(thread.replies()).toEqual(numbers(1, 10));
  await thread.showMore();
  await waitFor(() => expect(thread.replies()).toEqual(numbers(1, 12)));
  thread.unmount();
});

test('who comments sees what others have written meanwhile', async () => {
  const thread = await openThread();
  const { post } = thread.now();
  const url = getCommentsUrl({ communityId: 1, postId: post.id, pageParam: 1 });
  const another = { method: 'POST', body: getRequestBody(text('Theirs')) };
  await fetchRequest(url, another, true);
  const now = Date.now();
  jest.spyOn(Date, 'now').mockImplementation(() => now + 60_000);
  await thread.comment('Mine');
  await waitFor(() => expect(thread.comments()).toEqual(['Mine', 'Theirs']));
  await waitFor(() => expect(thread.now().post.comment_count).toBe(2));
  jest.mocked(Date.now).mockRestore();
  thread.unmount();
});

test('a new reply stays below the loaded ones, though its comment brings only the first along', async () => {
  const thread = await openThread();
  await thread.comment('First');
  for (const number of numbers(1, 4)) await thread.reply(number);
  await act(async () => thread.now().refetch());
  expect(thread.now().comments[0]?.replies).toHaveLength(3);
  expect(thread.replies()).toEqual(numbers(1, 4));

  const fourth = thread.now().getReplies(thread.now().comments[0]!).replies[3]!;
  // As its editor does, a page of the platform.
  const edit = { method: 'PUT', body: getRequestBody(text('Four')) };
  await fetchRequest(route`/v1/community/1/comments/${fourth.id}`, edit, true);
  await act(async () => refetchComments(1, thread.now().post.id));
  expect(thread.replies()).toEqual([...numbers(1, 3), 'Four']);

  const commentId = thread.now().comments[0]!.id;
  await act(async () => thread.now().deleteCommentReply({ commentId, replyId: fourth.id }));
  expect(thread.replies()).toEqual(numbers(1, 3));
  thread.unmount();
});

test('replies of a member who is blocked are gone, and nobody is offered to load them', async () => {
  const thread = await openThread();
  await thread.comment('Whose?');
  await thread.reply('Mine');
  const { id: commentId } = thread.now().comments[0]!;
  const url = getReplyACommentUrlWithoutQueryParams({ communityId: 1, commentId });
  await setStorageToken((await thread.control('sign-in', { email: 'ben@kovalo.example' })).token);
  const reply = { method: 'POST', body: getRequestBody(text('Not mine')) };
  const { author } = await fetchRequest<Comment>(url, reply, true);
  await act(async () => thread.now().refetch());
  await waitFor(() => expect(thread.replies()).toEqual(['Mine', 'Not mine']));

  const { community_member_id: communityMemberId, name } = author;
  act(() => thread.now().addUserToBlockedList({ communityMemberId, name, avatarUrl: '' }));
  expect(thread.replies()).toEqual(['Mine']);
  expect(thread.now().getReplies(thread.now().comments[0]!).hasMore).toBe(false);
  act(() => thread.now().removeUserFromBlockedList(communityMemberId));
  thread.unmount();
});

test('who answers what has been deleted meanwhile is told, and sees the list as it is now', async () => {
  const thread = await openThread();
  await thread.comment('Gone soon');
  const [{ id: commentId }] = thread.now().comments as [Comment];
  const { post } = thread.now();
  const url = getDeleteCommentUrl({ communityId: 1, postId: post.id, commentId });
  await fetchRequest(url, { method: 'DELETE' }, true);
  await expect(thread.reply('Too late')).rejects.toThrow();
  const notice = [t('post.commentNotFound'), expect.stringContaining(t('post.replyIsKept'))];
  await waitFor(() => expect(jest.mocked(showAlert).mock.calls).toEqual([notice]));
  await waitFor(() => expect(thread.comments()).toEqual([]));

  // With the whole post, the place of which the notice speaks is gone.
  const { id: postId, space } = post;
  const postUrl = getDeletePostUrl({ communityId: 1, spaceId: space.id, postId });
  await fetchRequest(postUrl, { method: 'DELETE' }, true);
  const reply = { outgoing: write('Far too late'), post, postId, commentId };
  await act(async () => expect(thread.now().replyAComment(reply)).rejects.toThrow());
  const other = [t('post.postNotFound'), t('post.postNotFoundDescription')];
  await waitFor(() => expect(jest.mocked(showAlert).mock.lastCall).toEqual(other));
  thread.unmount();
});

test('what the platform refuses is taken back', async () => {
  const thread = await openThread();
  await thread.comment('Stays');
  const before = thread.now();
  const [comment] = before.comments as [Comment];

  const lost = { outgoing: write('Lost?'), postId: before.post.id, post: before.post };
  await thread.fail({ method: 'POST', path: '/', status: 422, body: { message: 'Not now.' } });
  await thread.fail({ method: 'DELETE', path: '/', status: 200, body: { success: false } });
  for (const attempt of [
    () => before.commentAPost(lost),
    () => before.replyAComment({ ...lost, commentId: comment.id }),
    () => before.likeComment({ comment }),
    () => before.deleteComment({ comment }),
  ]) {
    await act(async () => expect(attempt()).rejects.toThrow());
  }

  const { post, comments } = thread.now();
  expect({ post, comments }).toEqual({ post: before.post, comments: before.comments });
  expect(jest.mocked(showAlert).mock.calls).toEqual([
    [t('errors.failed'), t('errors.unableToDeleteComment')],
  ]);
  expect(jest.mocked(showToast).mock.calls).toEqual([['Not now.']]);
  thread.unmount();
});
