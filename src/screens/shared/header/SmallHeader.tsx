import { isValidElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { column } from '@/components/containers/column';
import { useIsLargeHeaderGone } from '@/components/lists/ListWithHeaders';
import { useTheme } from '@/components/theme/useTheme';
import { Headline } from '@/components/typography/Headline';
import { BarTexts } from '@/components/typography/textGrowth';

const BAR_HEIGHT = 60;

type SmallHeaderProps = {
  /** Fades in as the large header leaves the list. */
  title?: ReactNode;
  shouldHideTitle?: boolean;
  headerLeft?: ReactNode;
  headerRight?: ReactNode;
  /** From both edges of the screen; by default a back button stands at the left one. */
  paddingHorizontal?: number;
  backgroundColor?: string;
};

export function SmallHeader({
  title,
  shouldHideTitle = false,
  headerLeft,
  headerRight,
  paddingHorizontal,
  backgroundColor,
}: SmallHeaderProps) {
  const { top } = useSafeAreaInsets();
  const { background } = useTheme();
  return (
    <View
      style={[
        styles.bar,
        {
          // A large title makes it higher.
          minHeight: BAR_HEIGHT + top,
          paddingTop: top + 4,
          backgroundColor: backgroundColor ?? background.primary,
        },
      ]}
    >
      <View
        style={[
          styles.row,
          paddingHorizontal === undefined
            ? styles.afterBackButton
            : [column, { paddingHorizontal }],
        ]}
      >
        <BarTexts>
          <View style={[styles.side, styles.growing]}>{headerLeft}</View>
        </BarTexts>
        {!shouldHideTitle && <FadingTitle title={title} />}
        {/* As wide as the left side, so that a title stands in the middle. */}
        <View style={[styles.side, !shouldHideTitle && styles.growing, styles.right]}>
          {headerRight}
        </View>
      </View>
    </View>
  );
}

function FadingTitle({ title }: Pick<SmallHeaderProps, 'title'>) {
  const { labels } = useTheme();
  const isShown = useIsLargeHeaderGone();
  return (
    <BarTexts>
      <Animated.View
        aria-hidden={!isShown}
        pointerEvents={isShown ? 'auto' : 'none'}
        style={[styles.center, fading, { opacity: isShown ? 1 : 0 }]}
      >
        {isValidElement(title) ? (
          title
        ) : (
          <Headline type="semibold" color={labels.primary} numberOfLines={2}>
            {title}
          </Headline>
        )}
      </Animated.View>
    </BarTexts>
  );
}

const fading = { transitionProperty: 'opacity', transitionDuration: 150 } as const;

const styles = StyleSheet.create({
  bar: { justifyContent: 'flex-end', paddingBottom: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  afterBackButton: { paddingRight: 10 },
  side: { flexDirection: 'row', alignItems: 'center', minHeight: 40 },
  growing: { flex: 1 },
  right: { justifyContent: 'flex-end' },
  center: { flex: 2, height: 40, alignItems: 'center', justifyContent: 'center' },
});
