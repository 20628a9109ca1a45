import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';

export function DaySectionComponent({ day }: { day: string }) {
  const { labels, border } = useTheme();
  return (
    <View style={[styles.line, { borderColor: border.primary }]}>
      <Display type="subhead-semibold" color={labels.tertiary} textAlign="left">
        {day}
      </Display>
    </View>
  );
}

/** Stands above the messages of a day. */
export const DaySection = memo(DaySectionComponent);

const styles = StyleSheet.create({
  // In line with the texts of the messages, to the right of the pictures.
  line: {
    marginLeft: 73,
    marginRight: 20,
    marginTop: 16,
    paddingBottom: 6,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
});
