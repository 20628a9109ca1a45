/*
 * Makes an event one pressable card, drawn as a row or with its cover. The event data is fetched
 * from the hook once here and passed to the chosen layout, and the card's spoken label is built
 * from the same data.
 */
import { PressableCard } from '@/components/buttons/PressableCard';
import type { Post } from '@/data/posts/records';
import { getEventTime } from '@/i18n/dates';
import { t } from '@/i18n/translate';
import { useEventPostData } from '@/screens/posts/event/useEventPostData';
import { inWords } from '@/utils/inWords';

import type { DisplayView } from '../displayView';
import { getEventPrice } from './EventTexts';
import { ListEventPost } from './ListEventPost';
import { ThumbnailEventPost } from './ThumbnailEventPost';

type EventPostProps = {
  post: Post;
  displayView?: DisplayView | null;
  goToPostDetails: () => void;
  /** Comes before what the card says of the event. */
  accessibilityLabel?: string;
};

export function EventPost({
  post,
  displayView,
  goToPostDetails,
  accessibilityLabel,
}: EventPostProps) {
  const event = useEventPostData({ post });
  // The event texts in both layouts are aria-hidden, so a screen reader learns of them through the
  // label. Parts that don't apply are falsy there, and the post's text is left out for a row,
  // which does not draw it.
  const { eventAttendanceStatus: status, eventAttributes: settings } = event;
  // Any other view, a missing one included, gets the card with the cover.
  const isRow = displayView === 'list' || displayView === 'calendar';
  return (
    <PressableCard
      accessibilityLabel={inWords(
        accessibilityLabel,
        event.title,
        event.isLiveEventHappening && t('events.live'),
        getEventTime(settings?.starts_at, settings?.ends_at, { includeDay: true }),
        status && t(`events.${status}`),
        event.isAPaidEvent && getEventPrice(event),
        !isRow && post.body_plain_text_without_attachments,
      )}
      onPress={goToPostDetails}
    >
      {isRow ? (
        <ListEventPost post={post} event={event} />
      ) : (
        <ThumbnailEventPost post={post} event={event} displayView={displayView} />
      )}
    </PressableCard>
  );
}
