import { showToast } from '@/device/toast/showToast';
import { t, type TextKey } from '@/i18n/translate';
import type { AppNavigation } from '@/routes/routes';
import { showNewPost } from '@/routes/showNewPost';
import { whenInFront } from '@/routes/whenInFront';

/** Leaves the form for the post that has come of it; who is elsewhere by now is only told. */
export function leaveForPost(
  navigation: Pick<AppNavigation, 'isFocused' | 'addListener'>,
  post: Parameters<typeof showNewPost>[0],
  message: TextKey = 'post.createPostSuccess',
) {
  if (!navigation.isFocused()) showToast(t(message));
  whenInFront(navigation, () => showNewPost(post));
}
