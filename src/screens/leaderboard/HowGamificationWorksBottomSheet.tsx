import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { BottomSheet } from '@/components/sheets/BottomSheet';
import type { SheetHandle } from '@/components/sheets/useModalHandle';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Headline } from '@/components/typography/Headline';
import { Title } from '@/components/typography/Title';
import { t } from '@/i18n/translate';

const sections = [
  ['gamification.explanation.pointsTitle', 'gamification.explanation.pointsDescription'],
  ['gamification.explanation.rewardsTitle', 'gamification.explanation.rewardsDescription'],
  ['gamification.explanation.levelTitle', 'gamification.explanation.levelDescription'],
] as const;

/** Tells how points are earned; shown by `present` of its handle. */
export function HowGamificationWorksBottomSheet({ ref }: { ref?: Ref<SheetHandle> }) {
  const { labels } = useTheme();
  return (
    <BottomSheet
      isModal
      bottomSheetRef={ref}
      accessibilityLabel={t('gamification.explanation.howItWorks')}
    >
      <View style={styles.content}>
        <Title type="tertiary" textAlign="left" color={labels.primary}>
          {t('gamification.explanation.howItWorks')}
        </Title>
        {sections.map(([title, text]) => (
          <View key={title} style={styles.section}>
            <Headline textAlign="left" color={labels.primary}>
              {t(title)}
            </Headline>
            <Display textAlign="left">{t(text)}</Display>
          </View>
        ))}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { paddingVertical: 16, paddingHorizontal: 20, gap: 24 },
  section: { gap: 8 },
});
