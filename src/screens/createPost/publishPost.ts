import { Keyboard } from 'react-native';

import { sendForm } from '@/data/writing/formSending';
import type { Outgoing } from '@/data/writing/records';
import type { FindSent } from '@/data/writing/sendOnce';
import { playHaptic } from '@/device/haptics/haptics';
import { showToast } from '@/device/toast/showToast';
import { t, type TextKey } from '@/i18n/translate';
import type { AppNavigation } from '@/routes/routes';
import { showNewPost } from '@/routes/showNewPost';
import { whenInFront } from '@/routes/whenInFront';

type Publication = {
  /** The place whose draft is the post. */
  place: string;
  navigation: Pick<AppNavigation, 'isFocused' | 'addListener'>;
  send: (outgoing: Outgoing) => Promise<{ id: number }>;
  find?: FindSent;
  /** Where the post will be found. */
  target: Omit<Parameters<typeof showNewPost>[0], 'postId'>;
  success?: TextKey;
};

/** Publishes the post, says so, and leads there unless the member has left the form. */
export function publishPost({
  place,
  navigation,
  send,
  find,
  target,
  success = 'post.createPostSuccess',
}: Publication) {
  Keyboard.dismiss();
  const submit = async (outgoing: Outgoing) => {
    const post = await send(outgoing);
    playHaptic('success');
    showToast(t(success));
    whenInFront(navigation, () => showNewPost({ ...target, postId: post.id }));
  };
  void sendForm(place, submit, find);
}
