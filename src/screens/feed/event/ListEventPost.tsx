/*
 * Lays out an event with a small date badge at the left and its texts and footer in a column
 * beside it. The event data comes ready from the caller, while badge and footer read the post
 * themselves. Live badge and attendance status can both show here.
 */
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { Headline } from '@/components/typography/Headline';
import type { Post } from '@/data/posts/records';
import type { EventData } from '@/screens/posts/event/useEventPostData';

import { EventDateBadge } from './EventDateBadge';
import { EventPostFooter } from './EventPostFooter';
import { AttendanceStatus, EventPrice, EventTime } from './EventTexts';
import { LiveStartedBadge } from './LiveStartedBadge';

/** An event as a row. */
export function ListEventPost({ post, event }: { post: Post; event: EventData }) {
  const { labels } = useTheme();
  // The key on the footer matters: when a list gives this row another event, the footer is built
  // anew with a sheet ref of its own, and an answer still on its way finds the old ref empty.
  return (
    <View style={styles.row}>
      <EventDateBadge post={post} size="sm" />
      <View style={styles.column}>
        <Headline
          aria-hidden
          type="semibold"
          color={labels.primary}
          textAlign="left"
          numberOfLines={3}
          selectable={false}
          accessibilityLabel="event-title"
        >
          {event.title}
        </Headline>
        {event.isLiveEventHappening && (
          <LiveStartedBadge minutesSinceEventStart={event.minutesSinceEventStart} />
        )}
        <AttendanceStatus status={event.eventAttendanceStatus} />
        <EventTime>{event.when}</EventTime>
        {event.isAPaidEvent && <EventPrice event={event} />}
        <EventPostFooter key={post.id} post={post} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16, paddingHorizontal: 20, paddingVertical: 16 },
  column: { flex: 1, gap: 6 },
});
