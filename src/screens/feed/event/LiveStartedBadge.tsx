/*
 * Draws a red pill with the live text and, next to it, how many minutes ago the event began. It
 * keeps no clock: the number moves on when the caller passes a new one.
 */
import { StyleSheet, View } from 'react-native';

import { RoundDot } from '@/components/images/RoundDot';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { t } from '@/i18n/translate';

/** Says that a live stream is running, and since when. */
export function LiveStartedBadge({ minutesSinceEventStart }: { minutesSinceEventStart: number }) {
  const { messaging } = useTheme();
  return (
    <View aria-hidden style={styles.row}>
      <View style={[styles.pill, { backgroundColor: messaging.red }]}>
        <RoundDot size={4} backgroundColor="#fff" />
        <Display type="tagline-semibold" color="#fff">
          {t('events.live')}
        </Display>
      </View>
      <Display type="tagline-semibold" color={messaging.red} textAlign="left" style={styles.text}>
        {t('events.startedXMinutesAgo', { minutes: minutesSinceEventStart })}
      </Display>
    </View>
  );
}

/**
 * A column gap separates pill and time while they share a line and adds no height when the time
 * wraps. Shrinking lets a long text break within the row instead of running out of it.
 */
const styles = StyleSheet.create({
  // With large texts the time has a line of its own.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 6,
    paddingVertical: 1,
    borderRadius: 6,
  },
  text: { flexShrink: 1 },
});
