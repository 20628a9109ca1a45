import { BlurView } from 'expo-blur';
import type { Ref } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { RoundedButton, RoundedButtonSizes } from '@/components/buttons/RoundedButton';
import { CloseSmIcon } from '@/components/icons/CloseSmIcon';
import { RoundDot } from '@/components/images/RoundDot';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Title } from '@/components/typography/Title';
import type { OnboardingSettings } from '@/data/session/onboardingRecords';
import { t } from '@/i18n/translate';

import { Carousel, type CarouselHandle } from './Carousel';
import { getOnboardingPages } from './onboardingPages';

type OnboardingTemplateProps = {
  carouselRef: Ref<CarouselHandle>;
  /** The page whose texts are shown. */
  currentIndex: number;
  data: OnboardingSettings;
  onDismiss: () => void;
  onNext: () => void;
  onPageChange: (index: number) => void;
};

/** The part of the window's height that the pictures take. */
const PICTURE_SHARE = 0.45;

/** Keeps the last line of a long text clear of the button that floats over it. */
const BUTTON_SPACE = 116;

export function OnboardingTemplate({
  carouselRef,
  currentIndex,
  data,
  onDismiss,
  onNext,
  onPageChange,
}: OnboardingTemplateProps) {
  const { background, labels } = useTheme();
  const { height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const pages = getOnboardingPages(data);
  const page = pages[currentIndex];
  if (!page) return null;

  return (
    <View style={{ flex: 1, backgroundColor: background.primary }}>
      <ScrollView contentContainerStyle={{ paddingTop: top }}>
        <View style={{ height: height * PICTURE_SHARE }}>
          <Carousel
            ref={carouselRef}
            currentIndex={currentIndex}
            onPageChange={onPageChange}
            pictures={pages.map(({ imageUrl }) => imageUrl)}
          />
        </View>
        {pages.length > 1 && <Dots count={pages.length} currentIndex={currentIndex} />}
        <View style={[styles.texts, { paddingBottom: bottom + BUTTON_SPACE }]}>
          <Title color={labels.primary}>{page.headline}</Title>
          <Display color={labels.tertiary}>{page.subtitle}</Display>
        </View>
      </ScrollView>
      <CloseButton top={top} onPress={onDismiss} />
      <View
        style={[styles.next, { paddingBottom: bottom + 24, backgroundColor: background.primary }]}
      >
        <RoundedButton
          title={page.buttonText}
          size={RoundedButtonSizes.large}
          isFullWidth={false}
          paddingHorizontal={50}
          onPress={onNext}
        />
      </View>
    </View>
  );
}

function Dots({ count, currentIndex }: { count: number; currentIndex: number }) {
  const { grays, labels } = useTheme();
  return (
    <View style={styles.dots}>
      {Array.from({ length: count }, (_, index) => (
        <RoundDot
          key={index}
          backgroundColor={index === currentIndex ? labels.primary : grays.quaternary}
        />
      ))}
    </View>
  );
}

function CloseButton({ top, onPress }: { top: number; onPress: () => void }) {
  return (
    <View style={[styles.close, { top: top + 16 }]}>
      <BlurView intensity={50} tint="dark" style={StyleSheet.absoluteFill} />
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={t('modal.cancel')}
        hitSlop={8}
        onPress={onPress}
        style={styles.closeTouchArea}
      >
        <CloseSmIcon color="#C2C2C2" size={24} />
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  dots: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 8,
    marginTop: 8,
    paddingVertical: 24,
  },
  texts: { alignItems: 'center', padding: 24, gap: 8 },
  close: {
    position: 'absolute',
    right: 16,
    width: 30,
    height: 30,
    borderRadius: 15,
    overflow: 'hidden',
  },
  closeTouchArea: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  next: { position: 'absolute', bottom: 0, left: 0, right: 0, padding: 16, alignItems: 'center' },
});
