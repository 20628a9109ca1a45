import { HeaderBackButton } from '@react-navigation/elements';
import { useNavigation } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { RetryView } from '@/components/containers/RetryView';
import { WebPageArea } from '@/device/webPageArea/WebPageArea';
import type { WebViewMessageEvent, WebViewProps } from '@/device/webView/types';
import { WebView } from '@/device/webView/WebView';
import type { AppNavigation } from '@/routes/routes';

import { ForeignPage } from './ForeignPage';
import { PageCover } from './PageCover';
import { readPageMessage } from './pageMessage';
import { callSite, runOnSite } from './siteScript';
import { useCookieHandoff } from './useCookieHandoff';
import { useOwnPages } from './useOwnPages';
import { useUnsavedWords } from './useUnsavedWords';

type AuthenticatedWebViewProps = Omit<WebViewProps, 'source' | 'onMessage'> & {
  url: string;
  /** Of `callSite`, made after each page has loaded. */
  calls?: string;
  /**
   * Called with every message of the platform's pages. Each but "COOKIES", the first one, closes the
   * screen, unless the handler gives true: then it leaves the screen itself.
   */
  onMessage?: (event: WebViewMessageEvent) => boolean | void;
  /** Puts the way out into the screen's header. */
  shouldShowBackButton?: boolean;
  /** The page is a form: nothing that was typed there goes unasked. */
  isForm?: boolean;
};

/** A page of the community's web site, opened inside the app with the member signed in. */
export function AuthenticatedWebView(props: AuthenticatedWebViewProps) {
  const { isOwnPage } = useOwnPages();
  const [attempt, setAttempt] = useState(1);
  // The address can come from a link or a message of anybody.
  if (!isOwnPage(props.url)) return <ForeignPage url={props.url} />;
  // Another page needs a session of its own.
  const key = `${attempt} ${props.url}`;
  return <SignedInPage key={key} {...props} onRetry={() => setAttempt(attempt + 1)} />;
}

function SignedInPage({
  url,
  calls = '',
  onMessage,
  shouldShowBackButton = true,
  isForm = false,
  onRetry,
  ...webViewProps
}: AuthenticatedWebViewProps & { onRetry: () => void }) {
  const navigation = useNavigation<AppNavigation>();
  const { endSession, source, scriptBeforeContent, isShown, hasFailed, ...handoff } =
    useCookieHandoff(url);
  const { isOwnPage, staysInside } = useOwnPages();

  const { hear, noteSaved, isSaved, hasWords, leaveWhenSure } = useUnsavedWords();

  const leave = async () => {
    await endSession();
    // The member may have left this screen meanwhile.
    if (navigation.isFocused()) navigation.goBack();
  };
  // Asks before the session ends, since a member who stays still has to save.
  const askToLeave = () => leaveWhenSure(() => void leave());
  const goBack = useEffectEvent(askToLeave);
  useLayoutEffect(() => {
    if (!shouldShowBackButton) return;
    navigation.setOptions({
      headerLeft: (props) => <HeaderBackButton {...props} onPress={() => goBack()} />,
    });
  }, [navigation, shouldShowBackButton]);

  const receive = (event: WebViewMessageEvent) => {
    const message = isOwnPage(event.nativeEvent.url) && readPageMessage(event);
    if (!message || hear(message)) return;
    // Closed without saving.
    if (message.isClosing && hasWords()) return askToLeave();
    const isHolderLeaving = onMessage?.(event) === true;
    if (message.type === 'COOKIES') return handoff.acceptSession();
    if (message.type === 'FAIL' && !isShown) return handoff.fail();
    noteSaved();
    void (isHolderLeaving ? endSession() : leave());
  };

  if (hasFailed) return <RetryView onRetry={onRetry} />;
  return (
    <SafeAreaView edges={['left', 'right', 'bottom']} style={styles.screen}>
      {source && (
        <WebPageArea>
          <WebView
            javaScriptEnabled
            thirdPartyCookiesEnabled
            sharedCookiesEnabled
            originWhitelist={['*']}
            allowsBackForwardNavigationGestures
            startInLoadingState={isShown}
            {...webViewProps}
            source={source}
            injectedJavaScriptBeforeContentLoaded={scriptBeforeContent}
            injectedJavaScript={runOnSite(calls, isForm ? callSite('reportTyping') : '')}
            onMessage={receive}
            onShouldStartLoadWithRequest={staysInside}
            mediaCapturePermissionGrantType="grant"
            onLoadEnd={handoff.noteLoaded}
            onError={handoff.fail}
            // Some phones crash when they draw a web view that is fully opaque inside a moving screen.
            style={{ opacity: isShown ? 0.99 : 0 }}
          />
        </WebPageArea>
      )}
      {(!isShown || isSaved) && <PageCover />}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
