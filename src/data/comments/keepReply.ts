import { moveDraft } from '@/data/drafts/moveDraft';
import { getCommentPlace } from '@/data/drafts/places';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';

/** Moves the draft of a reply to a deleted comment to the post's comment field. */
export async function keepReply(communityId: number, postId: number, commentId: number) {
  const place = getCommentPlace(communityId, postId, commentId);
  if (await moveDraft(place, getCommentPlace(communityId, postId)))
    showToast(t('post.replyIsKept'));
}
