import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { getStorageData, setStorageData } from '@/api/storage';
import { captureException } from '@/config/crashReporting/crashReporting';
import { useWelcomeSpaces } from '@/data/home/useWelcomeSpaces';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { getLastPushResponse } from '@/device/push/push';
import { navigateTo } from '@/routes/navigateTo';

const PROFILE_DELAY_MS = 200;

/** Kept for the whole run of the app, because a change of community builds the home screen anew. */
let progress: 'not begun' | 'open' | 'completed' = 'not begun';

function setProgress(next: 'open' | 'completed') {
  progress = next;
  setStorageData('welcome_flow_completed', next === 'completed').catch(captureException);
}

/**
 * Once in each run of the app: leads members without a profile to where they complete it, and in a
 * branded build the others to what the community wants them to see first.
 */
export function useWelcomeNavigationFlow() {
  const navigation = useNavigation();
  const { currentCommunityMember: member } = useCommunityMemberContext();
  const { welcomeData } = useWelcomeSpaces();

  useEffect(() => {
    if (progress === 'not begun') setProgress('open');
  }, []);

  const completeProfile = useEffectEvent(() => {
    setProgress('completed');
    navigation.navigate('CompleteProfileInAppScreen', { email: member?.email ?? '' });
  });
  const hasNoProfile = Boolean(member && member.active !== true);
  useEffect(() => {
    if (!hasNoProfile || progress === 'completed') return;
    const timer = setTimeout(completeProfile, PROFILE_DELAY_MS);
    return () => clearTimeout(timer);
  }, [hasNoProfile]);

  const welcome = useEffectEvent(async () => {
    // Not after a tap on a notification, which leads elsewhere.
    if (await getLastPushResponse()) return;
    const isFirstLogin = (await getStorageData('is_first_login')) === 'true';
    if (!welcomeData || progress === 'completed') return;
    // Not when the member has left the home screen meanwhile, as by a link.
    if (!navigation.isFocused()) return;
    setProgress('completed');
    if (isFirstLogin) await setStorageData('is_first_login', 'false');

    const screenId = isFirstLogin
      ? welcomeData.new_member_screen_id
      : welcomeData.regular_member_screen_id;
    const space = isFirstLogin ? welcomeData.new_member_space : welcomeData.regular_member_space;
    if (screenId) navigation.navigate('OrphanPage', { orphanScreenId: screenId });
    if (space) navigateTo(navigation, space);
  });
  const isWelcome = Boolean(member?.active && welcomeData);
  useEffect(() => {
    if (isWelcome) welcome().catch(captureException);
  }, [isWelcome]);
}
