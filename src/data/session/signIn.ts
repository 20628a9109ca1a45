/*
 * Signs a member in with a one-time code. `useSendOtpMutation` has the code e-mailed;
 * `useGetApiKey` then sends the address and the code in a "Basic" header, receives a token and
 * hands it to the user session, which takes over from there.
 */
import { fetchRequest, defaultHeaders, type RequestHeaders } from '@/api/fetchRequest';
import { handleApiError } from '@/api/handleApiError';
import { useMutation } from '@/api/query/useMutation';
import { UnavailableError } from '@/api/UnavailableError';
import { getSendOtpCodeUrlWithEmail, getApiKeyUrl } from '@/api/urls/session';
import { playHaptic } from '@/device/haptics/haptics';
import { t } from '@/i18n/translate';

import { useUserSession } from './UserSessionContext';

/** The credentials of the "Basic" authorization with which a one-time code is exchanged. */
export function mountAuthHeaderFromOtpCode(email: string, otpCode: string): string | null {
  // With null, `getLoginHeaders` leaves the `Authorization` header out altogether.
  if (!email || !otpCode) return null;
  // `btoa` throws on characters above U+00FF, so the text is turned into UTF-8 bytes first, one
  // character for each byte: "é" becomes the two bytes C3 A9.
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

/** The server expects this fixed version with the login request. */
const LOGIN_APP_VERSION = '3.38.0';

/**
 * The default headers are spread last, so they win over a header of the same name above them.
 */
function getLoginHeaders({ email, otpCode }: Credentials): RequestHeaders {
  const credentials = mountAuthHeaderFromOtpCode(email, otpCode);
  return {
    'APP-VERSION': LOGIN_APP_VERSION,
    ...(credentials ? { Authorization: `Basic ${credentials}` } : undefined),
    ...defaultHeaders,
  };
}

/**
 * The check on `token` keeps an answer with a missing or empty token from passing for a login.
 */
async function requestApiKey(credentials: Credentials): Promise<string> {
  const headers = getLoginHeaders(credentials);
  const { token } = await fetchRequest<{ token: string }>(
    getApiKeyUrl,
    { headers, isSilent: true, isAnswer: (answer) => Boolean(answer.token) },
    true,
  );
  return token;
}

/** Exchanges the e-mailed code for a session. */
export function useGetApiKey() {
  const { updateToken } = useUserSession();
  const { mutateAsync, isLoading } = useMutation(requestApiKey, {
    onSuccess: (token) => {
      playHaptic('success');
      // Not awaited, so `getApiKey` may resolve before the session has finished taking over the
      // token.
      void updateToken(token);
    },
    onError: (error) => {
      playHaptic('error');
      // During maintenance, the code may be right.
      const isDown = error instanceof UnavailableError;
      // An `UnavailableError` brings its own title in `message`; other errors get the texts for a
      // failed authentication.
      handleApiError({
        title: isDown ? error.message : t('authentication.authenticationErrorTitle'),
        errorMessage: t(
          isDown ? 'errors.serviceUnavailableDescription' : 'authentication.authenticationError',
        ),
        skipMonitoring: true,
      });
    },
  });
  return { getApiKey: mutateAsync, isLoading };
}
