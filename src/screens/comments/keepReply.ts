import { moveDraft } from '@/data/drafts/moveDraft';
import { getCommentPlace } from '@/data/drafts/places';
import { readDraft } from '@/data/drafts/store';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';

/** Moves the draft of a reply to a deleted comment to the post's comment field. */
export async function keepReply(communityId: number, postId: number, commentId: number) {
  const place = getCommentPlace(communityId, postId, commentId);
  await readDraft(place);
  if (moveDraft(place, getCommentPlace(communityId, postId))) showToast(t('post.replyIsKept'));
}
