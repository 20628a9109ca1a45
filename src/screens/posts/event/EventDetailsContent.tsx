/*
 * Lays out the details of an event from top to bottom: cover, space, status, title, facts, price,
 * RSVP button and body. useEventPostData turns the post into the event that decides on the status,
 * the price and the button, while EventFacts and RSVPButton take the post and derive the event
 * again. The sheet's ref only passes through here to RSVPButton, which hands it on when the member
 * answers.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { RoundedButtonSizes } from '@/components/buttons/RoundedButton';
import { FlexibleCoverImage } from '@/components/images/FlexibleCoverImage';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Title } from '@/components/typography/Title';
import type { Post } from '@/data/posts/records';
import { t } from '@/i18n/translate';
import type { AppNavigation } from '@/routes/routes';

import { PostAndEventDetailsBody } from '../PostAndEventDetailsBody';
import { SpaceName } from '../SpaceName';
import { EventCurrencyLabel } from './EventCurrencyLabel';
import { EventFacts } from './EventFacts';
import { RSVPButton } from './RSVPButton';
import type { ConfirmationSheetRef } from './useAttendance';
import { type EventData, useEventPostData } from './useEventPostData';

type EventDetailsContentProps = { post: Post; bottomSheetRef: ConfirmationSheetRef };

/** The top of the details of an event. */
export function EventDetailsContent({ post, bottomSheetRef }: EventDetailsContentProps) {
  const { labels } = useTheme();
  const navigation = useNavigation<AppNavigation>();
  const event = useEventPostData({ post });
  const { cover_image: cover } = post;

  return (
    <View style={styles.content}>
      {cover && <FlexibleCoverImage source={{ uri: cover }} />}
      <View style={styles.head}>
        <SpaceName
          space={post.space}
          onPress={(spaceId) =>
            navigation.navigate('EventSpaceScreen', { spaceId, hasPastEvents: true })
          }
        />
        <EventStatus event={event} />
        <Title type="primary" color={labels.primary} textAlign="left" numberOfLines={3}>
          {event.title}
        </Title>
      </View>
      <EventFacts post={post} />
      {event.isAPaidEvent && event.paywallAttributes && (
        <EventCurrencyLabel
          isOnEventDetails
          paywallAttributes={event.paywallAttributes}
          hasToShowPurchasedLabel={event.hasToShowEventPurchasedLabel}
          // Its smaller icon and its text stand below those of the facts.
          paddingLeft={2}
          gapBetweenIconAndText={14}
        />
      )}
      {event.shouldShowRsvpButton && (
        <View style={styles.button}>
          <RSVPButton post={post} bottomSheetRef={bottomSheetRef} size={RoundedButtonSizes.large} />
        </View>
      )}
      <PostAndEventDetailsBody post={post} />
    </View>
  );
}

/** That the event has begun, or that it fills up. */
function EventStatus({ event }: { event: EventData }) {
  const { labels, messaging } = useTheme();
  // A running event takes precedence over its attendance: one that is live and 'full' shows the
  // minutes since its start, in green.
  const { isLiveEventHappening, eventAttendanceStatus: status } = event;
  // Past this line, an event that isn't live has a status; the later test of !status only lets the
  // type checker see that.
  if (!isLiveEventHappening && !status) return null;
  // The quieter colour is for 'full' alone; other statuses share the green of a live event.
  const isFull = !isLiveEventHappening && status === 'full';
  return (
    <Display
      type="footnote-semibold"
      color={isFull ? labels.secondary : messaging.green}
      textAlign="left"
    >
      {isLiveEventHappening || !status
        ? t('events.startedXMinutesAgo', { minutes: event.minutesSinceEventStart })
        : t(`events.${status}`)}
    </Display>
  );
}

/**
 * The button is centred and takes at least 60% of the width, so it can still grow with a longer
 * title.
 */
const styles = StyleSheet.create({
  content: { gap: 16, paddingVertical: 4, paddingHorizontal: 20 },
  head: { gap: 4 },
  button: { minWidth: '60%', alignSelf: 'center' },
});
