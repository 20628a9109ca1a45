import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Skeleton } from '@/components/skeleton/Skeleton';
import { SpaceScreenSkeleton } from '@/components/skeleton/SpaceScreenSkeleton';
import { useTheme } from '@/components/theme/useTheme';
import { useCommunityContext } from '@/data/session/CommunityContext';
import { useBrandedApp } from '@/data/session/useBrandedApp';

const SEGMENTS = [1, 2, 3, 4, 5];

type NavigationSkeletonProps = {
  /** False where the real tab bar is already there. */
  shouldRenderBottomTabPlaceholder?: boolean;
};

/** Imitates the home screen while the session loads. */
export function NavigationSkeleton({
  shouldRenderBottomTabPlaceholder = true,
}: NavigationSkeletonProps) {
  const { background, border } = useTheme();
  const { brandedAppConfig } = useBrandedApp();
  const { currentCommunity } = useCommunityContext();

  const hasLogo = [
    brandedAppConfig.community_logo_light_url,
    brandedAppConfig.community_logo_dark_url,
    currentCommunity?.logo_url,
    currentCommunity?.dark_logo_url,
  ].some(Boolean);

  return (
    <SafeAreaView
      edges={['top', 'bottom']}
      style={[styles.screen, { backgroundColor: background.primary }]}
    >
      <View style={styles.header}>
        {hasLogo ? (
          <View style={styles.logo}>
            <Skeleton.Shape width={170} height={32} borderRadius={12} shouldAddMargin={false} />
          </View>
        ) : (
          <Skeleton.Shape size={36} borderRadius={99} />
        )}
        <Skeleton.Shape size={36} borderRadius={99} />
      </View>
      {!hasLogo && (
        <View style={styles.title}>
          <Skeleton.Shape width={200} height={50} borderRadius={16} />
        </View>
      )}
      <View style={styles.segments}>
        {SEGMENTS.map((segment) => (
          <Skeleton.Shape
            key={segment}
            width={85}
            height={34}
            borderRadius={20}
            shouldAddMargin={false}
          />
        ))}
      </View>
      <SpaceScreenSkeleton />
      {shouldRenderBottomTabPlaceholder && (
        <View
          testID="bottom-tab-placeholder"
          style={[
            styles.bottomTabs,
            { backgroundColor: background.primary, borderTopColor: border.primary },
          ]}
        />
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  header: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: 10,
    paddingHorizontal: 20,
  },
  logo: { marginBottom: 12 },
  title: { paddingVertical: 8, paddingHorizontal: 20 },
  segments: { flexDirection: 'row', gap: 8, marginTop: 8, marginLeft: 20 },
  bottomTabs: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    height: 50,
    borderTopWidth: 1,
  },
});
