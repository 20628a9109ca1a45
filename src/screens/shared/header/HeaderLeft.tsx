/*
 * Shows the current community at the left of a header, as a wide logo if the caller passes one and
 * as a round icon otherwise. The button and the switcher sheet are mounted together and share one
 * ref: the button presents the sheet through it, and the sheet closes itself through it. A choice
 * made there comes back through the community context, which supplies the name and the icon,
 * whereas a wide logo is up to the caller.
 */
import { type ReactNode, useRef } from 'react';
import { StyleSheet, useColorScheme, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { ChevronDown } from '@/components/icons/ChevronDown';
import type { SheetHandle } from '@/components/sheets/useModalHandle';
import { useTheme } from '@/components/theme/useTheme';
import { useCommunityContext } from '@/data/session/CommunityContext';
import { getCommunityLogoSource } from '@/data/session/communityLogo';
import { useBrandedApp } from '@/data/session/useBrandedApp';
import { useUserSession } from '@/data/session/UserSessionContext';
import { t } from '@/i18n/translate';

import { CommunityIcon } from './CommunityIcon';
import { CommunityLogo } from './CommunityLogo';
import { CommunitySwitcherBottomSheet } from './CommunitySwitcherBottomSheet';

type HeaderLeftProps = {
  /** A wide logo in place of the round icon. */
  communityLogoSource?: { uri: string };
  hasMargin?: boolean;
};

/** Shows the current community. Members of several switch between them here. */
export function HeaderLeft({ communityLogoSource, hasMargin = true }: HeaderLeftProps) {
  const { labels } = useTheme();
  const isDark = useColorScheme() === 'dark';
  const { isBrandedApp, brandedAppConfig } = useBrandedApp();
  const { communities } = useUserSession();
  const { currentCommunity } = useCommunityContext();
  const bottomSheetRef = useRef<SheetHandle>(null);

  // With one community or none the button has no onPress and no chevron, and its label is the name
  // alone. With several, the label joins name and switcher title by a comma; the filter drops a
  // missing name, so no comma is left over.
  const hasSeveralCommunities = communities.length > 1;
  // Does nothing while the communities load, as the sheet isn't mounted then.
  const openCommunitySwitcher = () => bottomSheetRef.current?.present();

  // The key makes a new CommunityLogo for each address. It keeps the measured width in its state,
  // so without the key another community's logo would first be drawn as wide as the last one, with
  // no skeleton.
  return (
    <HeaderLeftContainer hasMargin={hasMargin}>
      <Pressable
        testID="community-switcher-button"
        accessibilityLabel={[
          currentCommunity?.name,
          hasSeveralCommunities && t('communitySwitcher.title'),
        ]
          .filter(Boolean)
          .join(', ')}
        hitSlop={8}
        onPress={hasSeveralCommunities ? openCommunitySwitcher : undefined}
        style={communityLogoSource ? styles.logo : styles.icon}
      >
        {communityLogoSource ? (
          <>
            <CommunityLogo key={communityLogoSource.uri} source={communityLogoSource} />
            {hasSeveralCommunities && <ChevronDown size={14} color={labels.secondary} />}
          </>
        ) : (
          <CommunityIcon
            name={currentCommunity?.name}
            source={getCommunityLogoSource(
              currentCommunity,
              isDark,
              brandedAppConfig,
              isBrandedApp,
            )}
          />
        )}
      </Pressable>
      <CommunitySwitcherBottomSheet bottomSheetRef={bottomSheetRef} />
    </HeaderLeftContainer>
  );
}

/**
 * Takes the free width of its row, against which the logo's 100% is measured.
 */
const HeaderLeftContainer = (props: { hasMargin: boolean; children: ReactNode }) => (
  <View
    accessibilityLabel="community-icon"
    style={{ flex: 1, marginLeft: props.hasMargin ? 20 : 0 }}
  >
    {props.children}
  </View>
);

/**
 * Both are 32 high, the height that CommunityLogo draws at. The icon also needs its fixed width,
 * because CommunityIcon has no size of its own and fills this box.
 */
const styles = StyleSheet.create({
  logo: { flexDirection: 'row', alignItems: 'center', gap: 4, width: '100%', height: 32 },
  icon: { width: 32, height: 32, borderRadius: 16 },
});
