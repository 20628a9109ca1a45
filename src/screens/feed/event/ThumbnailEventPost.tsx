/*
 * Lays out an event as a card: meta info, a line on its state, the cover with the date badge, then
 * texts and footer. The event data comes from the caller, and the display view just passes through
 * to the meta info. The state line is either the live badge or the attendance status, so a running
 * event does not show how full it is.
 */
import { StyleSheet, View } from 'react-native';

import { FlexibleCoverImage } from '@/components/images/FlexibleCoverImage';
import type { Post } from '@/data/posts/records';
import type { EventData } from '@/screens/posts/event/useEventPostData';

import type { DisplayView } from '../displayView';
import { PostExcerpt } from '../PostExcerpt';
import { PostMetaInfo } from '../PostMetaInfo';
import { PostTitle } from '../PostTitle';
import { EventDateBadge } from './EventDateBadge';
import { EventPostFooter } from './EventPostFooter';
import { AttendanceStatus, EventPrice, EventTime } from './EventTexts';
import { LiveStartedBadge } from './LiveStartedBadge';

type ThumbnailEventPostProps = {
  post: Post;
  event: EventData;
  displayView?: DisplayView | null;
};

/**
 * Applies to the placeholder; a real cover is drawn without this limit.
 */
const LARGEST_PLACEHOLDER = 120;

/** An event as a card with its cover. */
export function ThumbnailEventPost({ post, event, displayView }: ThumbnailEventPostProps) {
  // A missing or empty cover falls back to the placeholder from the event data. As in the row
  // layout, the footer below is keyed by post id, so that it never carries its sheet ref over to
  // another event.
  const { cover_image: cover } = post;
  return (
    <View style={styles.card}>
      <PostMetaInfo post={post} displayView={displayView} />
      {event.isLiveEventHappening ? (
        <LiveStartedBadge minutesSinceEventStart={event.minutesSinceEventStart} />
      ) : (
        <AttendanceStatus status={event.eventAttendanceStatus} />
      )}
      <View style={styles.cover}>
        {cover ? (
          <FlexibleCoverImage isInFeed source={{ uri: cover }} />
        ) : (
          <FlexibleCoverImage
            source={event.coverImagePlaceholder}
            maxHeight={LARGEST_PLACEHOLDER}
          />
        )}
        <View style={styles.badge}>
          <EventDateBadge post={post} />
        </View>
      </View>
      <View style={styles.texts}>
        <PostTitle title={event.title} accessibilityLabel="event title" />
        <EventTime>{event.when}</EventTime>
        {event.isAPaidEvent && <EventPrice event={event} />}
        <PostExcerpt text={post.body_plain_text_without_attachments} />
      </View>
      <EventPostFooter key={post.id} post={post} />
    </View>
  );
}

/**
 * The badge hangs 16 below the cover. The margin of 18 and the card's gap of 12 make 30, which
 * leaves 14 between badge and title.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: 20, paddingVertical: 16, gap: 12 },
  // The badge hangs over the lower edge.
  cover: { marginBottom: 18 },
  badge: { position: 'absolute', left: 16, bottom: -16 },
  texts: { gap: 6 },
});
