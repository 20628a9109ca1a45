import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Spinner } from '@/components/buttons/Spinner';
import { webDomainOrigin } from '@/config/addresses/webOrigin';
import type { WebViewHandle, WebViewProps } from '@/device/webView/types';
import { WebView } from '@/device/webView/WebView';
import { useIsOwnPage } from '@/screens/shared/webPage/useIsOwnPage';

type AccountPageProps = Pick<WebViewProps, 'userAgent'> & {
  ref?: Ref<WebViewHandle>;
  url: string;
  /** Runs after each page has loaded. */
  script: string;
  /** Takes the texts that the platform's pages post, not those of sites that they may lead to. */
  onMessage: (text: string) => void;
};

/** A page of the platform on which a person without a session makes an account. */
export function AccountPage({ url, script, onMessage, ...viewProps }: AccountPageProps) {
  const { bottom } = useSafeAreaInsets();
  const isOwnPage = useIsOwnPage(url);
  return (
    <WebView
      {...viewProps}
      source={{ uri: url, headers: { Referer: webDomainOrigin } }}
      injectedJavaScript={script}
      onMessage={(event) => {
        if (isOwnPage(event.nativeEvent.url)) onMessage(event.nativeEvent.data);
      }}
      javaScriptEnabled
      incognito
      originWhitelist={['*']}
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
  );
}

const styles = StyleSheet.create({
  container: { backgroundColor: 'transparent' },
  page: { opacity: 0.99 },
  loading: { position: 'absolute', top: '40%', left: 0, right: 0, alignItems: 'center' },
});
