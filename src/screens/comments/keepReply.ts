import { moveDraft } from '@/data/drafts/moveDraft';
import { getCommentPlace } from '@/data/drafts/places';
import { readDraft } from '@/data/drafts/store';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';

/** Takes what is written below a comment that is gone to where the post's comments are written. */
export async function keepReply(communityId: number, postId: number, commentId: number) {
  const place = getCommentPlace(communityId, postId, commentId);
  await readDraft(place);
  if (moveDraft(place, getCommentPlace(communityId, postId))) showToast(t('post.replyIsKept'));
}
