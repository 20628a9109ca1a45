import { useEffect, useEffectEvent } from 'react';

import { useUserSession } from '@/data/session/UserSessionContext';
import { failureListeners } from '@/data/writing/outgoing';
import type { Outgoing } from '@/data/writing/records';
import { takeUntold } from '@/data/writing/untold';
import { showAlert } from '@/device/alert/alert';
import { t } from '@/i18n/translate';
import { readWritten } from '@/richText/composer/readWritten';
import { getBeginning } from '@/utils/getBeginning';

import { useOpenTarget } from './pendingTarget';

/** Debounce: texts often fail together. At the start, home loads its first pictures until then. */
const CALM_MS = 3000;

function describe(outgoing: Outgoing) {
  const { from, post, choices = {} } = outgoing;
  const { name, description }: { name?: string; description?: string } = choices;
  const lines = [post?.title, name, readWritten(outgoing), description];
  const words = getBeginning(lines.filter(Boolean).join('\n'));
  return from?.name ? `${from.name}: ${words}` : words;
}

/**
 * Tells of words that weren't sent where the member no longer looks, and of those that the last run has
 * left: who takes them for sent has no reason to go back there.
 */
export function useUnsentNotice() {
  const openTarget = useOpenTarget();
  const { communities } = useUserSession();

  const tell = useEffectEvent(async () => {
    const untold = await takeUntold();
    if (untold.length === 0) return;
    const from = untold.map((one) => one.from).find((origin) => origin?.target);
    const open = () =>
      openTarget(
        from?.target,
        communities.find(({ id }) => id === from?.communityId),
      );
    showAlert(t('fixedInput.notSent'), untold.map(describe).join('\n\n'), [
      { text: t('unsentNotice.close'), style: 'cancel' },
      ...(from ? [{ text: t('unsentNotice.open'), onPress: open }] : []),
    ]);
  });
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const tellSoon = () => {
      clearTimeout(timer);
      timer = setTimeout(() => void tell().catch(() => {}), CALM_MS);
    };
    tellSoon();
    failureListeners.add(tellSoon);
    return () => {
      clearTimeout(timer);
      failureListeners.delete(tellSoon);
    };
  }, []);
}
