/*
 * Draws a row of pills, one for each period in a fixed table. It keeps no state: a press hands the
 * period to the parent, and the active pill moves once the parent passes it back as
 * `selectedPeriod`.
 */
import { StyleSheet, View } from 'react-native';

import { Pill } from '@/components/inputs/Pill';
import { withOpacity } from '@/components/theme/colors';
import { useTheme } from '@/components/theme/useTheme';
import { LeaderboardPeriod } from '@/data/gamification/records';
import { t, type TextKey } from '@/i18n/translate';

/**
 * The order here is the order on screen. Text keys are stored instead of texts, so that
 * translation happens at drawing time and not when the module loads.
 */
const periods: [LeaderboardPeriod, TextKey][] = [
  [LeaderboardPeriod.SEVEN_DAYS, 'gamification.filters.7days'],
  [LeaderboardPeriod.THIRTY_DAYS, 'gamification.filters.30days'],
  [LeaderboardPeriod.ALL_TIME, 'gamification.filters.allTime'],
];

type PeriodPillsProps = {
  selectedPeriod: LeaderboardPeriod;
  onChangePeriod: (period: LeaderboardPeriod) => void;
};

export function PeriodPills({ selectedPeriod, onChangePeriod }: PeriodPillsProps) {
  const { background } = useTheme();
  // Active and inactive pills share this fill, so `isActive` has to make the difference.
  const fill = withOpacity(background.primary, 0.3);
  return (
    <View style={styles.row}>
      {periods.map(([period, text]) => (
        <Pill
          key={period}
          text={t(text)}
          isActive={period === selectedPeriod}
          activeColor={fill}
          inactiveColor={fill}
          onPress={() => onChangePeriod(period)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingVertical: 12, paddingHorizontal: 20 },
});
