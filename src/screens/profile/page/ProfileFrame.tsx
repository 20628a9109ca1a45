import { useHeaderHeight } from '@react-navigation/elements';
import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, useColorScheme, View } from 'react-native';
import Animated, {
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { column } from '@/components/containers/column';
import { withOpacity } from '@/components/theme/colors';
import { useTheme } from '@/components/theme/useTheme';
import type { DisplayHandle } from '@/components/typography/Display';
import { getLevelTheme } from '@/screens/leaderboard/getLevelTheme';

type ProfileFrameProps = {
  /** The level in whose colour the page shines, up to the top of the screen. */
  litLevel?: number;
  topStyle: ComponentProps<typeof Animated.View>['style'];
  /** Holds a selection; a tap beside it takes that away. */
  activeText?: DisplayHandle;
  children: ReactNode;
};

/** Scrolls the page below a header that it shines through. */
export function ProfileFrame({ litLevel, topStyle, activeText, children }: ProfileFrameProps) {
  const theme = useTheme();
  const isDark = useColorScheme() === 'dark';
  const { top, bottom } = useSafeAreaInsets();
  const glow = litLevel === undefined ? undefined : getLevelTheme(litLevel, theme).background;
  const headerHeight = useHeaderHeight();
  const scrolled = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrolled.set(contentOffset.y));
  // Texts that pass below the header's buttons would make both hard to read.
  const veil = useAnimatedStyle(() => ({ opacity: Math.min(1, scrolled.get() / 40) }));

  return (
    <View style={styles.page}>
      <Animated.ScrollView
        onScroll={onScroll}
        scrollEventThrottle={16}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.fill}
      >
        <View
          style={styles.fill}
          onStartShouldSetResponder={() => activeText !== undefined}
          onResponderRelease={() => activeText?.clearSelection()}
        >
          {glow && (
            <LinearGradient
              colors={[glow, isDark ? withOpacity(glow, 0) : theme.background.primary]}
              style={styles.glow}
            />
          )}
          <Animated.View style={topStyle}>
            <View style={[styles.content, { marginTop: top, paddingBottom: bottom + 32 }]}>
              {children}
            </View>
          </Animated.View>
        </View>
      </Animated.ScrollView>
      <Animated.View
        pointerEvents="none"
        style={[
          styles.veil,
          { height: headerHeight, backgroundColor: theme.background.primary },
          veil,
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  veil: { position: 'absolute', top: 0, left: 0, right: 0 },
  fill: { flexGrow: 1 },
  glow: { position: 'absolute', top: 0, left: 0, right: 0, height: '50%' },
  content: { ...column, alignItems: 'center', gap: 16, paddingTop: 32, paddingHorizontal: 20 },
});
