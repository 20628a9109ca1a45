import { useColorScheme } from 'react-native';

import apiClient from '@/api/query/apiClient';
import { useCommunityContext } from '@/data/session/CommunityContext';
import { useCommunityId } from '@/data/session/useCommunityId';
import { showToast } from '@/device/toast/showToast';
import type { WebViewMessageEvent } from '@/device/webView/types';
import { t } from '@/i18n/translate';
import type { ModalScreenProps } from '@/routes/routes';
import { AuthenticatedWebView } from '@/screens/shared/webPage/AuthenticatedWebView';
import { getOwnPageUrl } from '@/screens/shared/webPage/communityPage';
import { readPageMessage } from '@/screens/shared/webPage/pageMessage';
import { settleWithin } from '@/utils/settleWithin';

import { hook, setAppearance } from './editorScripts';
import { REFRESH_LIMIT_MS } from './refreshLimit';

/** The member's account page on the community's site. */
export function EditProfileScreen({ navigation, route }: ModalScreenProps<'EditProfileScreen'>) {
  const { currentCommunity } = useCommunityContext();
  const communityId = useCommunityId();
  const isDark = useColorScheme() === 'dark';
  const host = currentCommunity?.host || currentCommunity?.root_url;
  const url = getOwnPageUrl(host, 'account');
  if (!url) return null;

  const finish = async () => {
    const shown = ['get-current-community-member', 'get-member-public-profile'];
    const refresh = shown.map((name) => apiClient.refetchQueries([name, communityId]));
    await settleWithin(REFRESH_LIMIT_MS, Promise.all(refresh));
    // By now the member may be elsewhere.
    if (navigation.isFocused()) navigation.goBack();
    showToast(t('account.editProfileSuccess'));
  };

  const receive = (event: WebViewMessageEvent) => {
    const isSaved = readPageMessage(event)?.type === 'EDIT_PROFILE_COMPLETED';
    if (isSaved) void finish();
    return isSaved;
  };

  const done = '{ type: "EDIT_PROFILE_COMPLETED" }';
  return (
    <AuthenticatedWebView
      url={url}
      shouldShowBackButton={route.params?.shouldShowBackButton}
      onMessage={receive}
      afterLoadScript={
        'if (window.webview) webview.isInsideMobileWebview = true;' +
        setAppearance(isDark) +
        hook('onProfileInfoSaved', done) +
        hook('onCloseMemberProfileModal', done)
      }
    />
  );
}
