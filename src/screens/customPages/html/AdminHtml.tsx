import { useColorScheme } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { webDomainOrigin } from '@/config/addresses/webOrigin';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { callPage } from '@/device/webView/callPage';
import { ForeignHtml } from '@/device/webView/ForeignHtml';
import type { ForeignHtmlProps } from '@/device/webView/types';
import type { PageMessage } from '@/screens/webPages/pageMessage';

import pageScript from './page/html.packed' with { type: 'text' };
import type * as Page from './page/html.page';
import { readMessage } from './pageMessages';
import { useHtmlLinks } from './useHtmlLinks';

/** Calls of the page's script, with which a host fits the page into its place. */
export const callHtml = callPage<typeof Page>();

type AdminHtmlProps = Omit<
  ForeignHtmlProps,
  'baseUrl' | 'script' | 'update' | 'onMessage' | 'onLink'
> & {
  /** A `callHtml`, made before anything of the page's own. */
  fit: string;
  /** The page learns who looks at it. */
  isPersonal?: boolean;
  /** The page has its own colours. */
  hasOwnColors?: boolean;
  /** Is given null for a text that is no JSON. */
  onMessage: (message: PageMessage | null) => void;
};

/** HTML that administrators wrote. */
export function AdminHtml({
  fit,
  isPersonal = false,
  hasOwnColors = false,
  onMessage,
  ...props
}: AdminHtmlProps) {
  const isDark = useColorScheme() === 'dark';
  const { labels, background } = useTheme();
  const { currentCommunityMember: member } = useCommunityMemberContext();
  const openLink = useHtmlLinks();

  const colors = { text: labels.primary, link: background.brand };
  const setLook = hasOwnColors ? callHtml('setLook', isDark) : callHtml('setLook', isDark, colors);
  const setMember = callHtml('setMember', {
    name: member?.name ?? null,
    email: member?.email ?? null,
    publicUid: member?.public_uid ?? null,
    isAdmin: member?.roles?.admin ?? null,
    isModerator: member?.roles?.moderator ?? null,
  });
  return (
    <ForeignHtml
      incognito
      allowsFullscreenVideo
      allowsInlineMediaPlayback
      forceDarkOn={isDark}
      {...props}
      baseUrl={webDomainOrigin}
      script={pageScript + fit}
      update={setLook + (isPersonal ? setMember : '')}
      onMessage={(text) => {
        const message = readMessage(text);
        if (message !== undefined) onMessage(message);
      }}
      onLink={openLink}
    />
  );
}
