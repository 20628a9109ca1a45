import { navigateTo } from '@/routes/navigateTo';
import type { ScreenProps } from '@/routes/routes';
import { postToApp } from '@/screens/shared/webPage/pageScripts';

import { PlainPage } from './PlainPage';
import { useRefreshCurrentSpace } from './useRefreshCurrentSpace';

/** The outside page behind a space's call-to-action button. */
export function CTAWebviewScreen({ navigation, route }: ScreenProps<'CTAWebviewScreen'>) {
  const { url } = route.params;
  const refreshCurrentSpace = useRefreshCurrentSpace();

  const navigateAndRefresh = async () => {
    if (!refreshCurrentSpace) return;
    await refreshCurrentSpace();
    if (navigation.isFocused()) navigateTo(navigation, { screen: 'Root' });
  };

  const receive = (type: string) => {
    if (type === 'CTA_SUCCESS') void navigateAndRefresh();
  };

  return <PlainPage url={url} script={pageScript} onMessage={receive} />;
}

const pageScript = `
  if (window.webview) {
    webview.isComingFromMobileAppAuthenticated = true;
    webview.ctaSuccessful = function () { ${postToApp('{ type: "CTA_SUCCESS" }')} };
  }`;
