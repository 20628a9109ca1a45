import { fetchRequest, defaultHeaders, type RequestHeaders } from '@/api/fetchRequest';
import { handleApiError } from '@/api/handleApiError';
import { useMutation } from '@/api/query/useMutation';
import { getSendOtpCodeUrlWithEmail, getApiKeyUrl } from '@/api/urls/session';
import { playHaptic } from '@/device/haptics/haptics';
import { t } from '@/i18n/translate';

import { useUserSession } from './UserSessionContext';

/** The credentials of the "Basic" authorization with which a one-time code is exchanged. */
export function mountAuthHeaderFromOtpCode(email: string, otpCode: string): string | null {
  if (!email || !otpCode) return null;
  const bytes = new TextEncoder().encode(`${email}:${otpCode}`);
  return btoa(String.fromCharCode(...bytes));
}

type SendOtpAnswer = { success?: boolean };

/** Asks the platform to e-mail a one-time code. */
export function useSendOtpMutation() {
  const { mutateAsync, isLoading } = useMutation(({ email }: { email: string }) =>
    fetchRequest<SendOtpAnswer>(getSendOtpCodeUrlWithEmail(), {
      method: 'POST',
      body: JSON.stringify({ email }),
    }),
  );
  return { sendOtpToken: mutateAsync, isLoading };
}

type Credentials = { email: string; otpCode: string };

/** The server tells this request apart by its own version of the app. */
const LOGIN_APP_VERSION = '3.38.0';

function getLoginHeaders({ email, otpCode }: Credentials): RequestHeaders {
  const credentials = mountAuthHeaderFromOtpCode(email, otpCode);
  return {
    'APP-VERSION': LOGIN_APP_VERSION,
    ...(credentials ? { Authorization: `Basic ${credentials}` } : undefined),
    ...defaultHeaders,
  };
}

async function requestApiKey(credentials: Credentials): Promise<string> {
  const headers = getLoginHeaders(credentials);
  const { token } = await fetchRequest<{ token?: string }>(getApiKeyUrl, { headers }, true);
  // While the platform is down the answer is an empty record: nobody is signed in by that.
  if (!token) throw new Error(t('errors.requestFailed'));
  return token;
}

/** Exchanges the e-mailed code for a session. */
export function useGetApiKey() {
  const { updateToken } = useUserSession();
  const { mutateAsync, isLoading } = useMutation(requestApiKey, {
    onSuccess: (token) => {
      playHaptic('success');
      void updateToken(token);
    },
    onError: () => {
      playHaptic('error');
      handleApiError({
        title: t('authentication.authenticationErrorTitle'),
        errorMessage: t('authentication.authenticationError'),
        skipMonitoring: true,
      });
    },
  });
  return { getApiKey: mutateAsync, isLoading };
}
