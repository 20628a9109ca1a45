import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AnimatedKeyboardAwareView } from '@/components/containers/AnimatedKeyboardAwareView';
import { useCommunityContext } from '@/data/session/CommunityContext';
import { keepScreenAwake, letScreenSleep } from '@/device/keepAwake/keepAwake';
import { keepMicrophone } from '@/device/liveMicrophone/keepMicrophone';
import type { ScreenProps } from '@/routes/routes';
import { BackButton } from '@/screens/shared/header/BackButton';

import { AuthenticatedWebView } from './AuthenticatedWebView';
import { getCommunityPageUrl } from './communityPage';
import { callSite } from './siteScript';

const LIVE_ROOM = 'live-room';

/** A live stream or a live room, in front of everything else. */
export function LiveStreamWebViewScreen({ route }: ScreenProps<'LiveStreamWebViewScreen'>) {
  const { top, bottom } = useSafeAreaInsets();
  const { currentCommunity } = useCommunityContext();
  const { url, liveId, liveName = '' } = route.params ?? {};
  useEffect(() => {
    keepScreenAwake(LIVE_ROOM);
    return () => letScreenSleep(LIVE_ROOM);
  }, []);
  useEffect(() => keepMicrophone(), []);
  const host = currentCommunity?.host || currentCommunity?.root_url;
  const page =
    url || getCommunityPageUrl(host, `live/${encodeURIComponent(String(liveId ?? liveName))}`);

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <View style={styles.header}>
        <BackButton />
      </View>
      <View style={styles.panel}>
        <AnimatedKeyboardAwareView paddingBottom={bottom}>
          {page && (
            <AuthenticatedWebView
              url={page}
              incognito
              allowsInlineMediaPlayback
              allowsFullscreenVideo
              mediaPlaybackRequiresUserAction={false}
              shouldShowBackButton={false}
              calls={calls}
            />
          )}
        </AnimatedKeyboardAwareView>
      </View>
    </View>
  );
}

const calls =
  callSite('raiseFlags', 'isComingFromMobileApp') +
  callSite('tellOf', 'onEndLiveStream', { type: 'DONE' }) +
  callSite('hideHeader');

const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: { alignItems: 'flex-start', paddingVertical: 4 },
  panel: { flex: 1, backgroundColor: '#101010' },
});
