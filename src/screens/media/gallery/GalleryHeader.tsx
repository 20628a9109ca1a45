import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeInUp, FadeOutUp } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Pressable } from '@/components/buttons/Pressable';
import { BackIcon } from '@/components/icons/BackIcon';
import { ShareIcon } from '@/components/icons/ShareIcon';
import { Display } from '@/components/typography/Display';
import { BarTexts } from '@/components/typography/textGrowth';
import { t } from '@/i18n/translate';

import { useInkOnBlack } from './useInkOnBlack';

export const HEADER_HEIGHT = 56;

/** Keeps the buttons readable on a bright picture that reaches below them. */
const SHADE = ['rgba(0, 0, 0, 0.8)', 'rgba(0, 0, 0, 0.7)', 'rgba(0, 0, 0, 0)'] as const;

type GalleryHeaderProps = {
  position: number;
  count: number;
  /** Absent on the first screen of the stack. */
  onBack?: () => void;
  onShare?: () => void;
  /** A header that was there from the start doesn't fade in. */
  isAnimated: boolean;
  done: ReactNode;
};

export function GalleryHeader({
  position,
  count,
  onBack,
  onShare,
  isAnimated,
  done,
}: GalleryHeaderProps) {
  const { top } = useSafeAreaInsets();
  const ink = useInkOnBlack();
  return (
    <BarTexts>
      <Animated.View
        entering={isAnimated ? FadeInUp.duration(250) : undefined}
        exiting={FadeOutUp.duration(250)}
        style={[styles.header, { top }]}
      >
        <LinearGradient colors={SHADE} style={[styles.shade, { top: -top }]} />
        <View style={styles.start}>
          {onBack && (
            <Pressable accessibilityLabel="Go back" hitSlop={12} onPress={onBack}>
              <BackIcon size={24} color={ink.primary} />
            </Pressable>
          )}
          {onShare && (
            <Pressable
              accessibilityLabel={t('modal.share')}
              hitSlop={12}
              style={!onBack && styles.firstIcon}
              onPress={onShare}
            >
              <ShareIcon size={24} color={ink.primary} />
            </Pressable>
          )}
        </View>
        {count > 1 && (
          <Display type="subhead-semibold" color={ink.secondary}>
            {`${position}/${count}`}
          </Display>
        )}
        <View style={styles.end}>{done}</View>
      </Animated.View>
    </BarTexts>
  );
}

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    start: 0,
    end: 0,
    height: HEADER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 20,
  },
  shade: { position: 'absolute', start: 0, end: 0, bottom: -32, pointerEvents: 'none' },
  start: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 16 },
  firstIcon: { marginStart: 8 },
  end: { flex: 1 },
});
