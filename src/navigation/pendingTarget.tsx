import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useEffectEvent,
  useReducer,
  useState,
} from 'react';

import apiClient from '@/api/query/apiClient';
import { useCommunityContext } from '@/data/session/CommunityContext';
import type { Community } from '@/data/session/records';
import { useUserSession } from '@/data/session/UserSessionContext';
import { navigateTo } from '@/routes/navigateTo';
import { navigationRef } from '@/routes/navigationRef';
import type { Target } from '@/routes/routes';
import { closeAllWhenSure } from '@/routes/unsavedPages';

import { getLinkTarget } from './linking/getLinkTarget';
import { LinkingConfiguration } from './linking/LinkingConfiguration';

/** Back leads through the screens `below`, the last one first, and then to the tabs. */
export type PendingTarget = Target & { below?: Target[] };

type PendingTargetValue = {
  pendingTarget?: PendingTarget;
  setPendingTarget: (target?: PendingTarget) => void;
};

const PendingTargetContext = createContext<PendingTargetValue>({ setPendingTarget: () => {} });

/**
 * Holds where a link or a notification leads. It stands above the root stack, which is built anew
 * when the community changes and loses whatever screen was just opened.
 */
export function PendingTargetProvider({ children }: { children: ReactNode }) {
  const [pendingTarget, setPendingTarget] = useState<PendingTarget>();
  const { token } = useUserSession();

  const keepForMember = useEffectEvent((link: string) => {
    const target = token && getLinkTarget(link);
    if (target) setPendingTarget(target);
  });
  useEffect(() => LinkingConfiguration.subscribe((link) => keepForMember(link)), []);

  return (
    <PendingTargetContext value={{ pendingTarget, setPendingTarget }}>
      {children}
    </PendingTargetContext>
  );
}

/**
 * Gives the way to a screen from outside of it: `openTarget({ screen, params }, community)` makes
 * the community the chosen one, waits for its session and then opens the screen, once. Without a
 * community the screen opens in the chosen one. A member who would lose words may stay: then
 * `onStay` is called.
 */
export function useOpenTarget() {
  const { setPendingTarget } = useContext(PendingTargetContext);
  const { chosenCommunityId } = useUserSession();
  const { setCurrentCommunity } = useCommunityContext();

  return (target: PendingTarget | undefined, community?: Community, onStay?: () => void) => {
    if (!community || community.id === chosenCommunityId) return setPendingTarget(target);
    closeAllWhenSure(() => {
      setCurrentCommunity(community);
      setPendingTarget(target);
    }, onStay);
  };
}

/** For the root stack, which exists only while a session is there. */
export function useOpenPendingTarget() {
  const { pendingTarget, setPendingTarget } = useContext(PendingTargetContext);
  const [openedCount, noteOpened] = useReducer((count: number) => count + 1, 0);

  useEffect(() => {
    if (!pendingTarget) return;
    setPendingTarget(undefined);
    pendingTarget.below?.forEach((screen) => navigateTo(navigationRef, screen));
    navigateTo(navigationRef, pendingTarget);
    noteOpened();
  }, [pendingTarget, setPendingTarget]);

  // Refetches what is stale on the target's screen: if that was in front already, nothing else
  // would show what the notification is about.
  useEffect(() => {
    if (openedCount > 0) apiClient.refreshInSight();
  }, [openedCount]);
}
