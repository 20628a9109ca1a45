import { useState } from 'react';

import { alertRefusal } from '@/api/sayRefusal';
import { ConfirmModal } from '@/components/sheets/ConfirmModal';
import { useTheme } from '@/components/theme/useTheme';
import { useDeactivateAccountApi } from '@/data/members/account';
import { t } from '@/i18n/translate';

import { ProfileContentSecondaryRow } from './ProfileContentSecondaryRow';

/** Deletes the member's account, once they have confirmed it and the server has done it. */
export function DeleteAccount({ logout }: { logout: () => Promise<void> }) {
  const { messaging } = useTheme();
  const [isConfirming, setIsConfirming] = useState(false);
  const { deactivateAccount, isLoading } = useDeactivateAccountApi();

  const confirm = () =>
    deactivateAccount().then(() => {
      setIsConfirming(false);
      return logout();
    }, alertRefusal);

  return (
    <>
      <ProfileContentSecondaryRow
        label="Delete account"
        textColor={messaging.red}
        onPress={() => setIsConfirming(true)}
      />
      <ConfirmModal
        isOpen={isConfirming}
        title={t('deactivateAccount.title')}
        content={t('deactivateAccount.content')}
        isLoading={isLoading}
        onPressConfirm={() => void confirm()}
        // The request is on its way: there is nothing left to call off.
        onPressCancel={() => !isLoading && setIsConfirming(false)}
      />
    </>
  );
}
