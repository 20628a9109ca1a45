import { useEffect, useEffectEvent } from 'react';

import { useCustomActionSheet } from '@/components/sheets/useCustomActionSheet';
import { useUserSession } from '@/data/session/UserSessionContext';
import { unsentNotice } from '@/data/writing/outgoing';
import type { Outgoing } from '@/data/writing/records';
import { findUntold, noteTold } from '@/data/writing/untold';
import { showAlert } from '@/device/alert/alert';
import { isTyping } from '@/device/softKeyboard/isTyping';
import { t } from '@/i18n/translate';
import { readWritten } from '@/richText/composer/readWritten';
import { getBeginning } from '@/utils/getBeginning';

import { useOpenTarget } from './pendingTarget';

/** Debounce: texts often fail together. At the start, home loads its pictures until then. */
const CALM_MS = 3000;

function describe(outgoing: Outgoing) {
  const { from, post, choices = {}, reason } = outgoing;
  const { name, description }: { name?: string; description?: string } = choices;
  const lines = [post?.title, name, readWritten(outgoing), description];
  const words = getBeginning(lines.filter(Boolean).join('\n'));
  // A live may have no title.
  const text = [from?.name, words].filter(Boolean).join(': ');
  return reason ? `${text}\n${reason}` : text;
}

/**
 * Tells of words that weren't sent where the member no longer looks, and of those that the last run has
 * left: who takes them for sent has no reason to go back there.
 */
export function useUnsentNotice() {
  const openTarget = useOpenTarget();
  const { communities, chosenCommunityId } = useUserSession();
  const { showActionSheet } = useCustomActionSheet();

  const open = (unsent?: Outgoing) => {
    const { communityId, target } = unsent?.from ?? {};
    const community = communities.find(({ id }) => id === communityId);
    if (target) openTarget(target, community);
  };
  const tell = useEffectEvent(async (tellLater: () => void) => {
    const untold = await findUntold();
    if (untold.length === 0) return;
    if (isTyping()) return tellLater();
    noteTold(untold);
    const title = t('fixedInput.notSent');
    const places = [...new Map(untold.map((one) => [one.place, one])).values()];
    const choose = () => {
      const options = [...places.map(describe), t('common.cancel')];
      const cancelButtonIndex = places.length;
      showActionSheet({ title, options, cancelButtonIndex }, (index = -1) => open(places[index]));
    };
    showAlert(title, untold.map(describe).join('\n\n'), [
      { text: t('fixedInput.close'), style: 'cancel' },
      { text: t('fixedInput.open'), onPress: places.length > 1 ? choose : () => open(places[0]) },
    ]);
  });
  useEffect(() => {
    unsentNotice.communityId = chosenCommunityId;
  }, [chosenCommunityId]);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const tellSoon = () => {
      clearTimeout(timer);
      timer = setTimeout(() => void tell(tellSoon).catch(() => {}), CALM_MS);
    };
    unsentNotice.tellSoon = tellSoon;
    return () => clearTimeout(timer);
  }, []);
}
