import { leaveWords } from '@/data/writing/moveWords';
import { getCommentPlace } from '@/data/writing/places';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';

/** The words of a reply to a deleted comment wait where comments on the post are written. */
export async function keepReply(communityId: number, postId: number, commentId: number) {
  const place = getCommentPlace(communityId, postId, commentId);
  if (await leaveWords(place, getCommentPlace(communityId, postId)))
    showToast(t('post.replyIsKept'));
}
