import apiClient from '@/api/query/apiClient';
import { queryClient } from '@/api/query/queryClient';
import { useCommunityContext } from '@/data/session/CommunityContext';
import { CURRENT_MEMBER_KEY } from '@/data/session/keys';
import type { WebViewMessageEvent } from '@/device/webView/types';
import { navigateTo } from '@/routes/navigateTo';
import type { ScreenProps } from '@/routes/routes';
import { whenInFront } from '@/routes/whenInFront';

import { AuthenticatedWebView } from './AuthenticatedWebView';
import { getOwnPageUrl } from './communityPage';
import { completeProfile } from './completeProfile';
import { readPageMessage } from './pageMessage';

const MEMBER = CURRENT_MEMBER_KEY;

/** The profile form of a community, for a member who has not filled it in yet. */
export function CompleteProfileInAppScreen({
  navigation,
  route,
}: ScreenProps<'CompleteProfileInAppScreen'>) {
  const { currentCommunity } = useCommunityContext();
  const url = getOwnPageUrl(currentCommunity?.root_url, 'settings/profile?new_state=true');
  if (!url) return null;
  const email = route.params?.email;

  const finish = async () => {
    const communityId = currentCommunity?.id;
    // The session reads the member's new record from the cache.
    await apiClient.refetchQueries([MEMBER, communityId]);
    // Everything else was fetched before the member belonged to any space.
    void queryClient.resetQueries({
      predicate: ({ queryKey: [name, id] }) => id === communityId && name !== MEMBER,
    });
    whenInFront(navigation, () => navigateTo(navigation, { screen: 'Root' }));
  };

  const receive = (event: WebViewMessageEvent) => {
    const isCompleted = readPageMessage(event)?.type === 'COMPLETE_PROFILE_COMPLETED';
    if (isCompleted) void finish();
    return isCompleted;
  };

  return (
    <AuthenticatedWebView
      url={url}
      incognito
      isForm
      onMessage={receive}
      calls={completeProfile(url, email === 'undefined' ? '' : email)}
    />
  );
}
