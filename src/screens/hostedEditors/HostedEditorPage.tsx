import { withQuery } from '@/api/urls/build';
import { useCommunitiesContext } from '@/data/session/CommunitiesContext';
import { useCommunityContext } from '@/data/session/CommunityContext';
import { isTrustedUrl } from '@/data/session/trustedHosts';
import { useUserSession } from '@/data/session/UserSessionContext';
import { isFromSource } from '@/device/webView/isFromSource';
import type { WebViewProps } from '@/device/webView/types';
import { SitePage } from '@/richText/view/SitePage';
import { getOwnPageUrl } from '@/screens/webPages/communityPage';
import { PageCover } from '@/screens/webPages/PageCover';
import { type PageMessage, readPageMessage } from '@/screens/webPages/pageMessage';
import { callSite, runOnSite } from '@/screens/webPages/siteScript';
import { useStaysInside } from '@/screens/webPages/useOwnPages';
import { useUnsavedWords } from '@/screens/webPages/useUnsavedWords';

type HostedEditorPageProps = Omit<WebViewProps, 'source' | 'onMessage'> & {
  /** Where the community's site has the editor. */
  path: string;
  query?: Parameters<typeof withQuery>[1];
  /** Of `callSite`, made after the page has loaded. */
  calls: string;
  /** Gives true when the message ends the editing: then the screen closes soon. */
  onMessage: (message: PageMessage) => boolean;
};

/**
 * An editor of the community's site, which saves by itself. It knows the member by the token in its
 * address: this address belongs in no log and no params, and no other site may take the page's place.
 */
export function HostedEditorPage({
  path,
  query,
  calls,
  onMessage,
  ...viewProps
}: HostedEditorPageProps) {
  const { token, meData } = useUserSession();
  const { communities } = useCommunitiesContext();
  const { currentCommunity } = useCommunityContext();
  const host = currentCommunity?.host || currentCommunity?.root_url;
  const page = getOwnPageUrl(host, `tiptap_webview/${path}`) ?? '';
  const isEditor = (pageUrl: string) => isFromSource(pageUrl, { uri: page });
  const staysInside = useStaysInside(isEditor);
  const { hear, noteSaved, isSaved } = useUnsavedWords();
  if (!token || !isTrustedUrl(page, communities)) return null;

  return (
    <>
      <SitePage
        {...viewProps}
        source={{ uri: withQuery(page, { token, ...query }) }}
        injectedJavaScriptBeforeContentLoaded={runOnSite(callSite('startEditor', meData?.id))}
        injectedJavaScript={runOnSite(calls, callSite('reportTyping'))}
        onMessage={(event) => {
          const message = isEditor(event.nativeEvent.url) && readPageMessage(event);
          if (message && !hear(message) && onMessage(message)) noteSaved();
        }}
        onShouldStartLoadWithRequest={staysInside}
        mediaCapturePermissionGrantType="grant"
        javaScriptEnabled
        incognito
        allowsInlineMediaPlayback
        allowsBackForwardNavigationGestures
        startInLoadingState
        containerStyle={{ backgroundColor: 'transparent' }}
        // Some phones crash when they draw a web view that is fully opaque inside a moving screen.
        style={{ opacity: 0.99 }}
      />
      {isSaved && <PageCover />}
    </>
  );
}
