/*
 * Tells someone that the current community can't be used and offers the ways on. Whether onRetry
 * is given decides the case: with it, the texts come from the failure and a retry button leads;
 * without it, they say that the community isn't available. Signing out is offered in both cases,
 * and switching only if the session holds a community other than the chosen one. The switch button
 * opens the sheet at the end through a shared ref.
 */
import { useRef } from 'react';

import { UnansweredError } from '@/api/UnansweredError';
import { UnavailableError } from '@/api/UnavailableError';
import {
  RoundedButton,
  RoundedButtonSizes,
  RoundedButtonVariants,
} from '@/components/buttons/RoundedButton';
import type { SheetHandle } from '@/components/sheets/useModalHandle';
import { useUserSession } from '@/data/session/UserSessionContext';
import { t, type TextKey } from '@/i18n/translate';
import { CommunitySwitcherBottomSheet } from '@/screens/shared/header/CommunitySwitcherBottomSheet';
import { useSignOut } from '@/screens/shared/signOut/useSignOut';

import { FallbackMessage } from './FallbackMessage';

/**
 * UnavailableError has to be tested first, or the next test would take it for a general failure.
 * An UnansweredError and a missing failure end in the same texts about the connection, while a
 * plain Error gets 'errors.failed'.
 */
const describe = (failure?: Error | null): [title: TextKey, description: TextKey] => {
  if (failure instanceof UnavailableError) {
    return ['errors.serviceUnavailable', 'errors.serviceUnavailableDescription'];
  }
  if (failure && !(failure instanceof UnansweredError)) return ['errors.failed', 'errors.advice'];
  // Without a failure the request still waits.
  return ['errors.unanswered', 'errors.checkConnection'];
};

type CommunityNotAvailableScreenProps = { failure?: Error | null; onRetry?: () => void };

/**
 * For somebody who is no longer a member of the current community, or can't reach it. A failure may
 * last, so they can always sign out.
 */
export function CommunityNotAvailableScreen({
  failure,
  onRetry,
}: CommunityNotAvailableScreenProps) {
  const { communities, chosenCommunityId } = useUserSession();
  const switcher = useRef<SheetHandle>(null);
  const { signOut, isLeaving } = useSignOut();
  // The failure counts only together with onRetry; without a way to retry it is ignored.
  const [title, description] = onRetry
    ? describe(failure)
    : (['communityNotAvailable.title', 'communityNotAvailable.subTitle'] as const);

  return (
    <>
      <FallbackMessage title={t(title)} description={t(description)}>
        {onRetry && (
          <RoundedButton
            size={RoundedButtonSizes.large}
            title={t('controls.retry')}
            onPress={onRetry}
          />
        )}
        {communities.some(({ id }) => id !== chosenCommunityId) && (
          <RoundedButton
            size={RoundedButtonSizes.large}
            title={t('communityNotAvailable.switchCommunity')}
            variant={RoundedButtonVariants[onRetry ? 'secondary' : 'primary']}
            onPress={() => switcher.current?.present()}
          />
        )}
        <RoundedButton
          size={RoundedButtonSizes.large}
          title={t('communityNotAvailable.logout')}
          variant={RoundedButtonVariants.secondary}
          isLoading={isLeaving}
          onPress={() => void signOut()}
        />
      </FallbackMessage>
      <CommunitySwitcherBottomSheet bottomSheetRef={switcher} />
    </>
  );
}
