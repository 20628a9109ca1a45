import { useNavigation } from '@react-navigation/native';

import { handleApiError } from '@/api/handleApiError';
import { setStorageData } from '@/api/storage';
import { UnavailableError } from '@/api/UnavailableError';
import { addBreadcrumb } from '@/config/crashReporting/crashReporting';
import { useSendOtpMutation } from '@/data/session/signIn';
import { playHaptic } from '@/device/haptics/haptics';
import { t } from '@/i18n/translate';

import type { AuthNavigation } from './authRoutes';

/** Sends the code and goes on to the screen that the server's answer asks for. */
export function useRequestCode() {
  const navigation = useNavigation<AuthNavigation>();
  const { sendOtpToken, isLoading } = useSendOtpMutation();

  // A late answer must not cover the registration that the member has opened meanwhile.
  const open = (screen: 'OtpCodeVerification' | 'CompleteProfileScreen', email: string) => {
    if (navigation.isFocused()) navigation.navigate(screen, { email });
  };

  const requestCode = (email: string) =>
    sendOtpToken({ email }).then(
      ({ success }) => {
        void setStorageData('is_first_login', 'true');
        if (success) open('OtpCodeVerification', email);
        else refuse(t('errors.somethingWentWrong'));
      },
      (error: Error) => {
        // The server tells these cases apart by its wording only.
        if (error.message.includes('accept your invitation')) {
          open('CompleteProfileScreen', email);
        } else if (error.message.includes('not find a user with this email address')) {
          refuse(t('errors.userHasNoAccount'));
        } else if (error instanceof UnavailableError) {
          playHaptic('error'); // The request itself has told it.
        } else {
          addBreadcrumb({ category: 'api', message: 'user authentication', level: 'info' });
          const isUnreadable = error.message.includes('JSON');
          refuse(isUnreadable ? t('errors.somethingWentWrong') : error.message);
        }
      },
    );

  return { requestCode, isLoading };
}

function refuse(errorMessage: string) {
  playHaptic('error');
  handleApiError({ errorMessage });
}
