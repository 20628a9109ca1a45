import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { Display } from '@/components/typography/Display';
import { isBrandedApp } from '@/config/brandedApp';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { applicationInfo } from '@/device/applicationInfo/applicationInfo';
import { runningUpdate } from '@/device/updates/updates';
import { t } from '@/i18n/translate';
import type { AppNavigation } from '@/routes/routes';

import { DeleteAccount } from './DeleteAccount';
import { ProfileContentSecondaryRow } from './ProfileContentSecondaryRow';

type OwnAccountRowsProps = {
  logout: () => Promise<void>;
  /** Administrators can always write to the support. */
  shouldShowContactSupportButton: boolean;
};

export function OwnAccountRows({ logout, shouldShowContactSupportButton }: OwnAccountRowsProps) {
  const navigation = useNavigation<AppNavigation>();
  const { isAdmin } = useCommunityMemberContext();
  return (
    <>
      {isBrandedApp && <DeleteAccount logout={logout} />}
      {(shouldShowContactSupportButton || isAdmin) && (
        <ProfileContentSecondaryRow
          label={t('contact.menuTitle')}
          accessibilityLabel="contact us"
          testID="contact-us"
          onPress={() => navigation.push('ContactScreen')}
        />
      )}
      <VersionLine />
    </>
  );
}

/** The app's version; a long press tells support from when its code is. */
function VersionLine() {
  const [isCodeShown, setIsCodeShown] = useState(false);
  const code = runningUpdate.createdAt?.toLocaleString() ?? 'You are running the app locally!';
  return (
    <Pressable onLongPress={() => setIsCodeShown(!isCodeShown)} style={styles.version}>
      <Display type="caption">
        {isCodeShown ? code : t('account.version', { version: applicationInfo.versionName ?? '' })}
      </Display>
    </Pressable>
  );
}

const styles = StyleSheet.create({ version: { marginTop: 32 } });
