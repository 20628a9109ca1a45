import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';

import { webScheme } from '@/config/addresses/webOrigin';
import { appConfig } from '@/config/appConfig';
import { buildSettings } from '@/device/buildSettings/buildSettings';
import { completeProfile } from '@/screens/webPages/completeProfile';

import { AccountPage } from './AccountPage';
import type { AuthNavigation, AuthRoutes } from './authRoutes';

/** The profile page for somebody who was invited and has not accepted yet. */
export function CompleteProfileScreen() {
  const navigation = useNavigation<AuthNavigation>();
  const { email } = useRoute<RouteProp<AuthRoutes, 'CompleteProfileScreen'>>().params;
  // The platform's own app can't know the community yet; the login site does.
  const host = appConfig.communityRequestHostDomain || buildSettings.loginHost;
  const url = `${webScheme}${host}/settings/profile?new_state=true#email`;

  return (
    <AccountPage
      url={url}
      calls={completeProfile(url, email)}
      onMessage={() => navigation.replace('Authentication', { isFinishingRegistration: true })}
    />
  );
}
