import { useRef } from 'react';

import { UnavailableError } from '@/api/UnavailableError';
import {
  RoundedButton,
  RoundedButtonSizes,
  RoundedButtonVariants,
} from '@/components/buttons/RoundedButton';
import type { SheetHandle } from '@/components/sheets/useModalHandle';
import { useCommunitiesContext } from '@/data/session/CommunitiesContext';
import { t } from '@/i18n/translate';
import { CommunitySwitcherBottomSheet } from '@/screens/shared/header/CommunitySwitcherBottomSheet';
import { useSignOut } from '@/screens/shared/signOut/useSignOut';

import { FallbackMessage } from './FallbackMessage';

const describe = (failure?: Error | null) =>
  t(
    failure instanceof UnavailableError
      ? 'errors.serviceUnavailableDescription'
      : 'errors.somethingWentWrong',
  );

type CommunityNotAvailableScreenProps = { failure?: Error | null; onRetry?: () => void };

/**
 * For somebody who is no longer a member of the current community, or can't reach it. A failure may
 * last, so they can always sign out.
 */
export function CommunityNotAvailableScreen({
  failure,
  onRetry,
}: CommunityNotAvailableScreenProps) {
  const { communities } = useCommunitiesContext();
  const switcher = useRef<SheetHandle>(null);
  const { signOut, isLeaving } = useSignOut();

  return (
    <>
      <FallbackMessage
        title={t('communityNotAvailable.title')}
        description={onRetry ? describe(failure) : t('communityNotAvailable.subTitle')}
      >
        {onRetry && (
          <RoundedButton
            size={RoundedButtonSizes.large}
            title={t('controls.retry')}
            onPress={onRetry}
          />
        )}
        {communities.length > 0 && (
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
