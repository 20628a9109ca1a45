/*
 * Lists the facts of an event as rows of an icon and texts: date, place, author and number of
 * attendees. Each row has its own condition, so a sparse event gives a shorter list without gaps.
 * One call of useEventPostData supplies the event for the date and place rows, whereas the author
 * comes straight from the post.
 */
import { StyleSheet, View } from 'react-native';

import { CalendarIcon } from '@/components/icons/CalendarIcon';
import { PeopleIcon } from '@/components/icons/PeopleIcon';
import { PersonIcon } from '@/components/icons/PersonIcon';
import { RepeatIcon } from '@/components/icons/RepeatIcon';
import { useTheme } from '@/components/theme/useTheme';
import type { Post } from '@/data/posts/records';
import { t } from '@/i18n/translate';

import { EventInfoRow } from './EventInfoRow';
import { EventLocationRow } from './EventLocationRow';
import { First, Second } from './factTexts';
import { type EventData, useEventPostData } from './useEventPostData';

/** When and where an event is, who holds it and how many come. */
export function EventFacts({ post }: { post: Post }) {
  const { labels } = useTheme();
  const event = useEventPostData({ post });
  // No attendee data counts as 0, which hides the row instead of announcing that nobody comes.
  const attendeeCount = event.eventAttendees?.count ?? 0;
  return (
    <View style={styles.facts}>
      <EventDateRow event={event} />
      {(event.shouldShowEventLocation || event.hasToShowPastEventRecording) && (
        <EventLocationRow event={event} />
      )}
      {!post.hide_meta_info && (
        <EventInfoRow icon={<PersonIcon size={18} />}>
          <First>{post.author?.name}</First>
          {Boolean(post.author?.headline) && <Second>{post.author.headline}</Second>}
        </EventInfoRow>
      )}
      {attendeeCount > 0 && (
        <EventInfoRow icon={<PeopleIcon size={18} color={labels.primary} />}>
          <First>{`${attendeeCount} ${t('events.attending').toLowerCase()}`}</First>
        </EventInfoRow>
      )}
    </View>
  );
}

function EventDateRow({ event }: { event: EventData }) {
  // With times 10:00 and 11:00, a single day reads as the date and then '10:00 - 11:00'; several
  // days give start date, start time, end date and end time as four texts.
  const { startDate, startTime, endDate, endTime } = event.eventDateAndTime;
  // Without a start date there is nothing to lead the row with, so the times go too.
  if (!startDate) return null;
  const Icon = event.isRecurringEvent ? RepeatIcon : CalendarIcon;
  return (
    <EventInfoRow icon={<Icon size={20} />}>
      {event.isMultipleDaysEvent ? (
        <>
          <First>{startDate}</First>
          <Second>{`${startTime} ${t('events.to')}`}</Second>
          <First>{endDate}</First>
          <Second>{endTime}</Second>
        </>
      ) : (
        <>
          <First letterSpacing="0.5px">{startDate}</First>
          <Second>{`${startTime} - ${endTime}`}</Second>
        </>
      )}
    </EventInfoRow>
  );
}

const styles = StyleSheet.create({ facts: { gap: 12 } });
