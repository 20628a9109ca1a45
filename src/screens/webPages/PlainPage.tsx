import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { WebPageArea } from '@/device/webPageArea/WebPageArea';
import { SitePage } from '@/richText/view/SitePage';

import { ForeignPage } from './ForeignPage';
import { readPageMessage } from './pageMessage';
import { callSite, runOnSite } from './siteScript';
import { useOwnPages } from './useOwnPages';
import { useUnsavedWords } from './useUnsavedWords';

type PlainPageProps = {
  url: string;
  /** Of `callSite`, made after each page has loaded. */
  calls: string;
  /** Takes the type of each message, but for those of other sites. */
  onMessage: (type: string) => void;
  /** Takes the address of each page that shows, but for those of other sites. */
  onPageChange?: (pageUrl: string) => void;
};

/** A page that fills its screen, without the member's session and without a trace afterwards. */
export function PlainPage({ url, calls, onMessage, onPageChange }: PlainPageProps) {
  const { bottom } = useSafeAreaInsets();
  const { isOwnPage, staysInside } = useOwnPages();
  const { hear, noteSaved } = useUnsavedWords();
  if (!isOwnPage(url)) return <ForeignPage url={url} />;
  return (
    <WebPageArea>
      <SitePage
        source={{ uri: url }}
        injectedJavaScript={runOnSite(calls, callSite('reportTyping'))}
        onMessage={(event) => {
          const message = isOwnPage(event.nativeEvent.url) && readPageMessage(event);
          if (!message) return;
          if (!hear(message)) noteSaved();
          onMessage(message.type);
        }}
        onNavigationStateChange={(page) => {
          if (isOwnPage(page.url)) onPageChange?.(page.url);
        }}
        onShouldStartLoadWithRequest={staysInside}
        mediaCapturePermissionGrantType="grant"
        incognito
        // A bank asks for its customer's confirmation in a frame of the checkout.
        thirdPartyCookiesEnabled
        javaScriptEnabled
        allowsBackForwardNavigationGestures
        startInLoadingState
        containerStyle={{ marginBottom: bottom }}
        style={{ opacity: 0.99 }}
      />
    </WebPageArea>
  );
}
