import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { useTheme } from '@/components/theme/useTheme';
import { Display, type DisplayHandle } from '@/components/typography/Display';
import { Title } from '@/components/typography/Title';
import { isBrandedApp } from '@/config/brandedApp';
import type { MemberPublicProfile } from '@/data/members/records';
import { t } from '@/i18n/translate';

import { ContentBlock } from './ContentBlock';
import { CurrentLevelStats } from './CurrentLevelStats';
import { LevelUpAnimation } from './LevelUpAnimation';
import { OtherMemberRows } from './OtherMemberRows';
import { OwnAccountRows } from './OwnAccountRows';
import { EditProfileButton, MessageButton } from './ProfileButton';
import { ProfileContentRow } from './ProfileContentRow';
import { ProfileFrame } from './ProfileFrame';
import { ProfileInfo } from './ProfileInfo';
import { ProfilePhoto } from './ProfilePhoto';
import { ProfileSection } from './ProfileSection';
import { SocialsBlock } from './SocialsBlock';
import { useLevelPanel } from './useLevelPanel';
import { useLevelUp } from './useLevelUp';

type AccountTemplateProps = {
  account: MemberPublicProfile;
  /** False on the page that the member opens as their own. */
  isDifferentThanCurrentUser: boolean;
  logout: () => Promise<void>;
  /** Called before another screen covers the page. */
  onClose?: () => void;
  onPressBlockedUsers: () => void;
  shouldShowContactSupportButton?: boolean;
};

/** All that there is to see of a member. */
export function AccountTemplate({
  account,
  isDifferentThanCurrentUser,
  logout,
  onClose,
  onPressBlockedUsers,
  shouldShowContactSupportButton = false,
}: AccountTemplateProps) {
  const { labels } = useTheme();
  const isOwn = !isDifferentThanCurrentUser;
  const { gamification_stats: stats } = account;
  const [activeText, setActiveText] = useState<DisplayHandle>();
  const levelPanel = useLevelPanel(Boolean(stats));
  const levelUp = useLevelUp(isOwn && stats ? Number(stats.current_level) : undefined);

  return (
    <ProfileFrame
      litLevel={levelPanel.isOpen ? Number(stats?.current_level) : undefined}
      topStyle={levelPanel.topStyle}
      activeText={activeText}
    >
      {stats && (
        <Animated.View
          style={levelPanel.panelStyle}
          pointerEvents={levelPanel.isOpen ? 'auto' : 'none'}
          aria-hidden={!levelPanel.isOpen}
        >
          <CurrentLevelStats gamificationStats={stats} />
        </Animated.View>
      )}
      {levelUp.isCelebrating && <LevelUpAnimation onEnd={levelUp.endCelebration} />}
      <ProfilePhoto
        account={account}
        isLevelOpen={levelPanel.isOpen}
        onPressLevel={levelPanel.toggle}
        onRingFilled={levelUp.celebrate}
      />
      <View style={styles.name}>
        <Title type="secondary" color={labels.primary} accessibilityLabel="Full Name">
          {account.name}
        </Title>
        {account.headline ? (
          <Display type="subhead" color={labels.tertiary} accessibilityLabel="Headline">
            {account.headline}
          </Display>
        ) : null}
      </View>
      {isOwn && <EditProfileButton />}
      {!isOwn && account.can_receive_dm_from_current_member === true && (
        <MessageButton memberId={account.id} onClose={onClose} />
      )}
      <ProfileInfo account={account} isOwn={isOwn} onSetActive={setActiveText} />
      <View style={styles.rows}>
        <ContentBlock account={account} isOwn={isOwn} onClose={onClose} />
        {isOwn && isBrandedApp && (
          <ProfileSection title={t('account.manage')}>
            <ProfileContentRow
              label={t('account.blockedUsers')}
              shouldShowCount={false}
              onPress={onPressBlockedUsers}
            />
          </ProfileSection>
        )}
        <SocialsBlock account={account} />
        {!isOwn && isBrandedApp && <OtherMemberRows account={account} />}
        {isOwn && (
          <OwnAccountRows
            logout={logout}
            shouldShowContactSupportButton={shouldShowContactSupportButton}
          />
        )}
      </View>
    </ProfileFrame>
  );
}

const styles = StyleSheet.create({
  name: { gap: 4, maxWidth: '100%' },
  rows: { width: '100%' },
});
