import { useEffectEvent, useLayoutEffect } from 'react';

import { useCustomActionSheet } from '@/components/sheets/useCustomActionSheet';
import { useUserSession } from '@/data/session/UserSessionContext';
import { teller } from '@/data/writing/outgoing';
import type { Outgoing } from '@/data/writing/records';
import { findUntold, noteTold } from '@/data/writing/untold';
import { getOutcome } from '@/data/writing/written';
import { showAlert } from '@/device/alert/alert';
import { isTyping } from '@/device/softKeyboard/isTyping';
import { t } from '@/i18n/translate';
import type { Target } from '@/routes/routes';

import { describeUnsent } from './describeUnsent';
import { useOpenTarget } from './pendingTarget';

/** Debounce: texts often fail together. At the start, home loads its pictures until then. */
const CALM_MS = 3000;

/** A closed space no longer tells which room it had, while the place is that room. */
const getWayBack = ({ place, from }: Outgoing): Target | undefined =>
  from?.target?.screen === 'ChatSpaceScreen'
    ? { screen: 'ChatRoomScreen', params: { chatRoom: { uuid: place } } }
    : from?.target;

/**
 * Tells of words that weren't sent where the member no longer looks, and of those that the last run has
 * left: who takes them for sent has no reason to go back there.
 */
export function useUnsentNotice() {
  const openTarget = useOpenTarget();
  const { communities } = useUserSession();
  const { showActionSheet } = useCustomActionSheet();

  const tell = useEffectEvent(async (tellLater: () => void) => {
    const all = await findUntold();
    if (all.length === 0) return;
    if (isTyping()) return tellLater();
    // One notice says one thing of all that it lists. The next one says the other.
    const title = getOutcome(all[0]!);
    const untold = all.filter((one) => getOutcome(one) === title);
    noteTold(untold);
    const places = [...new Map(untold.map((one) => [one.place, one])).values()];
    const open = (chosen?: Outgoing) => {
      const target = chosen && getWayBack(chosen);
      if (!target) return;
      // The others come again once the member leaves there.
      const others = untold.filter(({ place }) => place !== chosen.place);
      noteTold(others, false);
      const community = communities.find(({ id }) => id === chosen.from?.communityId);
      openTarget(target, community);
    };
    const choose = () => {
      const options = [...places.map((one) => describeUnsent(one)), t('common.cancel')];
      const cancelButtonIndex = places.length;
      showActionSheet({ title, options, cancelButtonIndex }, (index = -1) => open(places[index]));
    };
    showAlert(title, untold.map((one) => describeUnsent(one, one.reason)).join('\n\n'), [
      { text: t('fixedInput.close'), style: 'cancel', onPress: tellLater },
      { text: t('fixedInput.open'), onPress: places.length > 1 ? choose : () => open(places[0]) },
    ]);
  });
  // Before the effects of the screens, which call for it.
  useLayoutEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const tellSoon = () => {
      clearTimeout(timer);
      timer = setTimeout(() => void tell(tellSoon).catch(() => {}), CALM_MS);
    };
    teller.tellSoon = tellSoon;
    return () => {
      clearTimeout(timer);
      // What fails later must not show above the sign-in.
      teller.tellSoon = () => {};
    };
  }, []);
}
