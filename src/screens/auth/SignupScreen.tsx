import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';

import { FullPageSpinner } from '@/components/sheets/FullPageSpinner';
import { webScheme } from '@/config/addresses/webOrigin';
import { useSendOtpMutation } from '@/data/session/signIn';
import { useBrandedApp } from '@/data/session/useBrandedApp';
import { buildSettings } from '@/device/buildSettings/buildSettings';
import type { WebViewHandle } from '@/device/webView/types';
import { callSite } from '@/screens/webPages/siteScript';

import { AccountPage } from './AccountPage';
import type { AuthNavigation } from './authRoutes';
import { readSignupMessage } from './signupMessage';

/** The registration page; a new account gets its first one-time code at once. */
export function SignupScreen() {
  const navigation = useNavigation<AuthNavigation>();
  const { customSignupUrl, communityRequestHostDomain } = useBrandedApp().brandedAppConfig;
  const { sendOtpToken, isLoading } = useSendOtpMutation();
  const page = useRef<WebViewHandle>(null);

  // Replaces this screen, which is of no use after the registration.
  const confirmEmail = () =>
    navigation.replace('Authentication', { isFinishingRegistration: true });

  const requestCode = async (email: string) => {
    const { success } = await sendOtpToken({ email }).catch(() => ({ success: false }));
    page.current?.clearCache?.(true);
    if (!navigation.isFocused()) return;
    if (success) navigation.replace('OtpCodeVerification', { email });
    else confirmEmail();
  };

  const receive = (text: string) => {
    const message = readSignupMessage(text);
    if (message === 'has-account') navigation.popTo('Authentication');
    else if (message === 'finished') confirmEmail();
    else if (message) void requestCode(message.email);
  };

  return (
    <>
      <AccountPage
        ref={page}
        url={customSignupUrl || getSignupUrl(communityRequestHostDomain)}
        userAgent={USER_AGENT}
        calls={calls}
        onMessage={receive}
      />
      <FullPageSpinner isOpen={isLoading} />
    </>
  );
}

/** The registration page sees the same browser on every phone. */
const USER_AGENT =
  'Mozilla/5.0 (Linux; Android 14) AppleWebKit/537.36 (KHTML, like Gecko) ' +
  'Chrome/125.0.6422.113 Mobile Safari/537.36';

const getSignupUrl = (host: string) =>
  `${webScheme}${buildSettings.loginHost}/sign_up?post_login_redirect=%2Fhome` +
  `&request_host=${host}&user[invitation_token]=#email`;

const calls =
  callSite('startSignup') + callSite('hide', 'back-link-container', 'login-link-container');
