import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';

import { getTextStart } from './getTextStart';

export function DaySectionComponent({ day }: { day: string }) {
  const { labels, border } = useTheme();
  return (
    <View style={[styles.line, { marginLeft: getTextStart() + 1, borderColor: border.primary }]}>
      <Display type="subhead-semibold" color={labels.tertiary} textAlign="left">
        {day}
      </Display>
    </View>
  );
}

/** Stands above the messages of a day. */
export const DaySection = memo(DaySectionComponent);

const styles = StyleSheet.create({
  line: {
    marginRight: 20,
    marginTop: 16,
    paddingBottom: 6,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
});
