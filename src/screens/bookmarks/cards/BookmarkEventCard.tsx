/*
 * Lays out a bookmarked event as a calendar tile with day and month, next to the event's name and
 * a line about its dates. All three date texts come from getEventDates, so the card does no date
 * work itself.
 */
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Headline } from '@/components/typography/Headline';
import { scale } from '@/components/typography/scale';
import type { BookmarkedEvent } from '@/data/bookmarks/records';

import { getEventDates } from './eventDates';

export function BookmarkEventCard({ event }: { event: BookmarkedEvent }) {
  const { background, labels } = useTheme();
  const { day, month, line } = getEventDates(event);
  // One scaled value serves as both width and height, which keeps the tile square.
  const side = scale(40);
  // The label falls back to a fixed word for an empty name as well as a missing one, while the
  // headline shows the name as it is.
  return (
    <View style={styles.row}>
      <View
        style={[styles.tile, { width: side, height: side, backgroundColor: background.tertiary }]}
      >
        <Headline type="semibold" color={labels.primary}>
          {day}
        </Headline>
        <Display type="caption-semibold" color={labels.quaternary}>
          {month}
        </Display>
      </View>
      <View style={styles.column} accessibilityLabel={event.name || 'Event'}>
        <Headline type="semibold" color={labels.primary} textAlign="left" numberOfLines={2}>
          {event.name}
        </Headline>
        <Display type="footnote-medium" color={labels.tertiary} textAlign="left">
          {line}
        </Display>
      </View>
    </View>
  );
}

/**
 * The column takes the width that the tile leaves, so a long name wraps beside it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  tile: { alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
  column: { flex: 1, gap: 2 },
});
