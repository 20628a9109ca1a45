import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Spinner } from '@/components/buttons/Spinner';
import { getWebHost, isHostWithin } from '@/config/addresses/webHost';
import { webDomainOrigin } from '@/config/addresses/webOrigin';
import { buildSettings } from '@/device/buildSettings/buildSettings';
import { WebPageArea } from '@/device/webPageArea/WebPageArea';
import { isFromSource } from '@/device/webView/isFromSource';
import type { WebViewHandle, WebViewProps } from '@/device/webView/types';
import { SitePage } from '@/richText/view/SitePage';
import { readPageMessage } from '@/screens/webPages/pageMessage';
import { callSite, runOnSite } from '@/screens/webPages/siteScript';
import { useOwnPages } from '@/screens/webPages/useOwnPages';
import { useUnsavedWords } from '@/screens/webPages/useUnsavedWords';

type AccountPageProps = Pick<WebViewProps, 'userAgent'> & {
  ref?: Ref<WebViewHandle>;
  url: string;
  /** Of `callSite`, made after each page has loaded. */
  calls: string;
  /** Takes the texts that the platform's pages post, not those of sites that they may lead to. */
  onMessage: (text: string) => void;
};

/** A page of the platform on which a person without a session makes an account. */
export function AccountPage({ url: latestUrl, calls, onMessage, ...viewProps }: AccountPageProps) {
  const { bottom } = useSafeAreaInsets();
  const { hear, noteSaved, isHeld } = useUnsavedWords();
  // The settings that name the page may come late. Whoever has typed in a page by then stays with it.
  const [begunUrl, setBegunUrl] = useState<string>();
  if (isHeld && begunUrl === undefined) setBegunUrl(latestUrl);
  const url = begunUrl ?? latestUrl;
  // A community's sign-up may begin on a site of its own and end on whichever host of the platform.
  const { isOwnPage, staysInside } = useOwnPages(
    (pageUrl) =>
      isFromSource(pageUrl, { uri: url }) ||
      isHostWithin(getWebHost(pageUrl), buildSettings.webDomain),
  );
  return (
    <WebPageArea>
      <SitePage
        {...viewProps}
        source={{ uri: url, headers: { Referer: webDomainOrigin } }}
        injectedJavaScript={runOnSite(calls, callSite('reportTyping'))}
        onMessage={(event) => {
          if (!isOwnPage(event.nativeEvent.url)) return;
          const message = readPageMessage(event);
          if (message && hear(message)) return;
          noteSaved();
          onMessage(event.nativeEvent.data);
        }}
        onShouldStartLoadWithRequest={staysInside}
        javaScriptEnabled
        forgetsCookies
        allowsBackForwardNavigationGestures
        startInLoadingState
        renderLoading={() => (
          <View style={styles.loading}>
            <Spinner size="large" />
          </View>
        )}
        containerStyle={[styles.container, { marginBottom: bottom }]}
        style={styles.page}
      />
    </WebPageArea>
  );
}

const styles = StyleSheet.create({
  container: { backgroundColor: 'transparent' },
  page: { opacity: 0.99 },
  loading: { position: 'absolute', top: '40%', left: 0, right: 0, alignItems: 'center' },
});
