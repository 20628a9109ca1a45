import { useNavigation } from '@react-navigation/native';

import { Spinner } from '@/components/buttons/Spinner';
import { SettingGearIcon } from '@/components/icons/SettingGearIcon';
import { DropdownMenu, DropdownMenuItem } from '@/components/menus/DropdownMenu';
import { useTheme } from '@/components/theme/useTheme';
import { useIAP } from '@/data/purchases/useIAP';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { openLink } from '@/device/linkOpener/linkOpener';
import { t } from '@/i18n/translate';
import type { AppNavigation } from '@/routes/routes';
import { useSignOut } from '@/screens/shared/signOut/useSignOut';

/** What the member can set, in the header of their own page. */
export function SettingsMenu() {
  const { labels } = useTheme();
  const navigation = useNavigation<AppNavigation>();
  const { isAdmin } = useCommunityMemberContext();
  const { isIAPEnabled, purchaserInfo } = useIAP();
  const { signOut, isLeaving } = useSignOut();
  const hasMembership = isIAPEnabled && Boolean(purchaserInfo?.activeSubscriptions?.length);

  if (isLeaving) return <Spinner color={labels.secondary} />;
  return (
    <DropdownMenu
      accessibilityLabel="Settings Gear Icon"
      trigger={<SettingGearIcon color={labels.secondary} />}
    >
      <DropdownMenuItem
        title={t('account.notifications')}
        onSelect={() =>
          navigation.navigate('ModalNavigator', { screen: 'ModalNotificationPreferences' })
        }
      />
      {hasMembership && (
        <DropdownMenuItem
          title={t('account.memberships')}
          onSelect={() => void openLink(purchaserInfo?.managementURL ?? '').catch(() => {})}
        />
      )}
      {isAdmin && (
        <DropdownMenuItem
          title={t('account.inviteMembers')}
          onSelect={() => navigation.push('InviteMembersScreen')}
        />
      )}
      <DropdownMenuItem title={t('account.logout')} isDestructive onSelect={() => void signOut()} />
    </DropdownMenu>
  );
}
