import { showToast } from '@/device/toast/showToast';
import { t, type TextKey } from '@/i18n/translate';
import type { AppNavigation } from '@/routes/routes';
import { whenInFront } from '@/routes/whenInFront';
import { settleWithin } from '@/utils/settleWithin';

/** Time-out: a member who sees the editor for longer sends the text again. */
const REFRESH_LIMIT_MS = 3000;

type Editing = {
  navigation: Pick<AppNavigation, 'isFocused' | 'addListener' | 'goBack'>;
  /** Refetches what shows the text. */
  refresh: Promise<unknown>;
  message: TextKey;
  /** Absent: one step back. */
  leave?: () => void;
};

/** Leaves an editor whose page has saved the text. */
export async function finishEditing({
  navigation,
  refresh,
  message,
  leave = navigation.goBack,
}: Editing) {
  await settleWithin(REFRESH_LIMIT_MS, refresh);
  whenInFront(navigation, leave);
  showToast(t(message));
}
