import { useColorScheme } from 'react-native';

import apiClient from '@/api/query/apiClient';
import { COMMENTS_KEY } from '@/data/comments/keys';
import { PROFILE_KEY } from '@/data/members/keys';
import { POST_LISTS } from '@/data/posts/cache';
import { POST_KEY } from '@/data/posts/keys';
import { useCommunityContext } from '@/data/session/CommunityContext';
import { CURRENT_MEMBER_KEY } from '@/data/session/keys';
import { useCommunityId } from '@/data/session/useCommunityId';
import type { WebViewMessageEvent } from '@/device/webView/types';
import type { ModalScreenProps } from '@/routes/routes';
import { AuthenticatedWebView } from '@/screens/webPages/AuthenticatedWebView';
import { getOwnPageUrl } from '@/screens/webPages/communityPage';
import { readPageMessage } from '@/screens/webPages/pageMessage';
import { callSite } from '@/screens/webPages/siteScript';

import { finishEditing } from './finishEditing';

/** The member's account page on the community's site. */
export function EditProfileScreen({ navigation, route }: ModalScreenProps<'EditProfileScreen'>) {
  const { currentCommunity } = useCommunityContext();
  const communityId = useCommunityId();
  const isDark = useColorScheme() === 'dark';
  const host = currentCommunity?.host || currentCommunity?.root_url;
  const url = getOwnPageUrl(host, 'account');
  if (!url) return null;

  const receive = (event: WebViewMessageEvent) => {
    if (readPageMessage(event)?.type !== 'EDIT_PROFILE_COMPLETED') return false;
    const shown = [CURRENT_MEMBER_KEY, PROFILE_KEY];
    const refresh = Promise.all(shown.map((name) => apiClient.refetchQueries([name, communityId])));
    // The name and the picture also stand beside what the member has written.
    for (const name of [POST_KEY, ...POST_LISTS])
      void apiClient.invalidateQueries([name, communityId]);
    void apiClient.invalidateQueries([COMMENTS_KEY, communityId]);
    void finishEditing({ navigation, refresh, message: 'account.editProfileSuccess' });
    return true;
  };

  const done = { type: 'EDIT_PROFILE_COMPLETED' };
  return (
    <AuthenticatedWebView
      url={url}
      shouldShowBackButton={route.params?.shouldShowBackButton}
      isForm
      onMessage={receive}
      calls={
        callSite('raiseFlags', 'isInsideMobileWebview') +
        callSite('setAppearance', isDark) +
        callSite('tellOf', 'onProfileInfoSaved', done) +
        callSite('tellOf', 'onCloseMemberProfileModal', { ...done, isClosing: true })
      }
    />
  );
}
