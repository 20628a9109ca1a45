/*
 * Derives from one post the values that event surfaces show: dates, price, places left, location
 * and the state of a live stream. The raw settings come first, then the flags that depend on the
 * clock, then the recording and attendance values, and the returned object combines them. Nothing
 * is stored here: besides the post, the results depend on the current time, the translations and
 * the placeholder image. EventData is taken from the return type, so a change to the returned
 * object reaches the users of that type.
 */
import { useCoursePlaceholder } from '@/components/images/useCoursePlaceholder';
import type { Post } from '@/data/posts/records';
import { getEventDateAndTime, getEventTime } from '@/i18n/dates';
import { formatMoney } from '@/i18n/money';
import { getNow, useAsOfNow } from '@/i18n/now';
import { t } from '@/i18n/translate';
import { asText } from '@/utils/asText';

/**
 * Inclusive: exactly 10 places left still count as few.
 */
const FEW_SPOTS = 10;

export type EventData = ReturnType<typeof useEventPostData>;

/** What every event surface shows, as of now. */
export function useEventPostData({ post }: { post: Post }) {
  const coverImagePlaceholder = useCoursePlaceholder();
  const { event_setting_attributes: settings, paywall_attributes: paywall, rsvp_status } = post;
  const { starts_at, ends_at } = settings ?? {};
  const isLiveStream = settings?.location_type === 'live_stream';

  // An absent date gives NaN, with which every comparison is false.
  const start = Date.parse(starts_at ?? '');
  const end = Date.parse(ends_at ?? '');
  // An event without an end date never becomes past, since NaN is not less than the current time.
  const isAPastEvent = useAsOfNow(() => end < getNow());
  // Both ends are inclusive, so at the exact end time the stream is still running and not yet
  // past. A stream that lacks either date never counts as running.
  const isLiveEventHappening = useAsOfNow(
    () => isLiveStream && start <= getNow() && getNow() <= end,
  );
  // 0 for all other events, so that they aren't drawn again each minute.
  const minutesSinceEventStart = useAsOfNow(() =>
    isLiveEventHappening ? Math.floor((getNow() - start) / 60_000) : 0,
  );

  const hlsRecordingUrl = settings?.live_recording_attachment?.video_variants?.hls;
  // The || also skips an empty string, so what remains is a usable URL or null, and the checks
  // against null below can rely on that.
  const eventLiveStreamUrl = hlsRecordingUrl || settings?.live_stream_recording_url || null;
  const isLiveWithRecording = isLiveStream && eventLiveStreamUrl !== null;
  // Decided by the missing room URL and not by the start time: a stream that already has its room
  // is not "future" here, even an hour before it starts.
  const isFutureLiveStream = isLiveStream && !settings?.virtual_location_url;

  const rsvpCount = settings?.rsvp_count ?? 0;
  const rsvpLimit = settings?.rsvp_limit ?? 0;
  // Settings with a null limit mean unlimited places. Without any settings the limit counts as 0,
  // and 0 >= 0 then makes the event full.
  const hasLimit = !settings || typeof settings.rsvp_limit === 'number';
  const isEventFull = hasLimit && rsvpCount >= rsvpLimit;
  const isGoing = rsvp_status === 'yes';

  const eventDateAndTime = getEventDateAndTime(starts_at, ends_at);
  const isLocationOpen = !settings?.hide_location_from_non_attendees || isGoing;
  // False only for a live stream that has its room URL but is neither running nor recorded.
  const hasLocation =
    isLiveEventHappening || isLiveWithRecording || !isLiveStream || isFutureLiveStream;

  return {
    title: post.display_title,
    eventAttendees: post.event_attendees,
    eventAttributes: settings,
    isInvited: post.invited_attendee,
    paywallAttributes: paywall,
    rsvpStatus: rsvp_status,
    coverImagePlaceholder,

    when: getEventTime(starts_at, ends_at),
    minutesSinceEventStart,
    eventDateAndTime,
    isMultipleDaysEvent: eventDateAndTime.endDate !== '',
    isRecurringEvent: Boolean(post.recurring_setting_attributes),
    isAPastEvent,

    // Only when there is an amount: creating the first format takes a slow phone a tenth of a
    // second.
    formattedAmount: paywall?.amount ? formatMoney(paywall.amount, paywall.currency_code) : '',
    currencyCode: asText(paywall?.currency_code).toUpperCase(),
    isAPaidEvent: Boolean(paywall?.amount),
    hasToShowEventPurchasedLabel: isGoing,

    isEventFull,
    eventAttendanceStatus: getAttendanceStatus({ isGoing, isEventFull, rsvpLimit, rsvpCount }),
    rsvpCount,
    rsvpLimit,
    eventAvailableSpots: Math.max(0, rsvpLimit - rsvpCount),
    shouldShowRsvpButton: !isAPastEvent && !settings?.rsvp_disabled,

    eventLocationType: settings?.location_type,
    inPersonEventLocation: settings?.in_person_location,
    virtualEventLocationUrl: settings?.virtual_location_url,
    shouldHideEventLocationForNonAttendees: settings?.hide_location_from_non_attendees,
    shouldShowEventLocation: isLocationOpen && hasLocation,

    isLiveEventHappening,
    isFutureLiveStream,
    isLiveWithRecording,
    eventLiveStreamHLSRecordingUrl: hlsRecordingUrl,
    eventLiveStreamUrl,
    hasToShowPastEventRecording: isAPastEvent && eventLiveStreamUrl !== null,

    RSVP_BUTTON_OPTIONS: getButtonLabels(),
  };
}

type Attendance = { isGoing: boolean; isEventFull: boolean; rsvpLimit: number; rsvpCount: number };

/** The name of the text that tells how many places are left, when it matters. */
function getAttendanceStatus({
  isGoing,
  isEventFull,
  rsvpLimit,
  rsvpCount,
}: Attendance): 'full' | 'fewSpotsLeft' | null {
  // The limit is tested before isEventFull, because a limit of 0 makes the event full and would
  // otherwise give the text "full".
  if (isGoing || !rsvpLimit) return null;
  if (isEventFull) return 'full';
  // With a limit of 20, 12 attendees leave 8 places and give the text, while 9 leave 11 and give
  // none.
  return rsvpLimit - rsvpCount <= FEW_SPOTS ? 'fewSpotsLeft' : null;
}

/**
 * A function, so that the texts are looked up at each render and not once when the module loads.
 */
const getButtonLabels = () => ({
  GOING: t('events.going'),
  NOT_GOING: t('events.notGoing'),
  CANCEL: t('events.cancel'),
  INVITED: t('events.invited'),
  RSVP: t('events.rsvp'),
  BUY_TICKET: t('events.buyTicket'),
  JOIN_LIVE_EVENT: t('events.joinNow'),
});
