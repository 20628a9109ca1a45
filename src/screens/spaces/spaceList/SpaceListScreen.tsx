import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, useColorScheme, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Skeleton } from '@/components/skeleton/Skeleton';
import { useTheme } from '@/components/theme/useTheme';
import { Title } from '@/components/typography/Title';
import { useCommunityContext } from '@/data/session/CommunityContext';
import { getWideLogoSource } from '@/data/session/communityLogo';
import { useBrandedApp } from '@/data/session/useBrandedApp';
import { getSpaceScreenBySpace } from '@/data/spaces/getSpaceScreen';
import { useGetSpacesApi, useGetUnreadSpaceNotifications } from '@/data/spaces/queries';
import { navigateTo } from '@/routes/navigateTo';
import type { AppNavigation } from '@/routes/routes';
import { HeaderLeft } from '@/screens/shared/header/HeaderLeft';
import { HeaderRight } from '@/screens/shared/header/HeaderRight';
import { SpacesList } from '@/screens/shared/spacesList/SpacesList';

const PLACEHOLDERS = [160, 120, 190, 140, 170, 110];

/** The spaces of the current community, group by group. */
export function SpaceListScreen({ onOpen }: { onOpen: () => void }) {
  const { background } = useTheme();
  const { top } = useSafeAreaInsets();
  const navigation = useNavigation<AppNavigation>();
  const isDark = useColorScheme() === 'dark';
  const { currentCommunity } = useCommunityContext();
  const { brandedAppConfig } = useBrandedApp();
  const logo = getWideLogoSource(currentCommunity, isDark, brandedAppConfig);
  const { sideBarVisibleSpaces = [], isLoading, isRefetching, refetch } = useGetSpacesApi();
  const { spaceNotificationsObject } = useGetUnreadSpaceNotifications();

  const reportOpening = useEffectEvent(onOpen);
  useEffect(() => reportOpening(), []);

  return (
    <SpacesList
      testID="spaces-list"
      style={{ backgroundColor: background.primary }}
      contentContainerStyle={[styles.content, { paddingTop: top + 16 }]}
      spaces={sideBarVisibleSpaces}
      spaceNotificationsObject={spaceNotificationsObject}
      onPressSpaceItem={(space) => navigateTo(navigation, getSpaceScreenBySpace(space))}
      refreshing={isRefetching}
      onRefresh={refetch}
      ListHeaderComponent={
        <>
          <View style={styles.header}>
            <HeaderLeft hasMargin={false} communityLogoSource={logo} />
            <HeaderRight hasMargin={false} />
          </View>
          {/* The logo has the name in it. */}
          {!logo && (
            <View style={styles.title}>
              <Title numberOfLines={1} textAlign="left">
                {currentCommunity?.name}
              </Title>
            </View>
          )}
        </>
      }
      ListEmptyComponent={isLoading ? <Placeholders /> : null}
    />
  );
}

const Placeholders = () => (
  <View style={styles.placeholders}>
    {PLACEHOLDERS.map((width) => (
      <View key={width} style={styles.placeholder}>
        <Skeleton.Shape size={24} borderRadius={8} shouldAddMargin={false} />
        <Skeleton.Row width={width} height={14} shouldAddMargin={false} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  header: { flexDirection: 'row', paddingHorizontal: 20, paddingBottom: 16 },
  title: { paddingHorizontal: 20, paddingBottom: 8 },
  placeholders: { padding: 20, gap: 20 },
  placeholder: { flexDirection: 'row', alignItems: 'center', gap: 16 },
});
