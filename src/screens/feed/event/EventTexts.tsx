/*
 * Holds the short texts that both event layouts share, and the price format that the spoken label
 * of an event uses too.
 */
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { t } from '@/i18n/translate';
import type { EventData } from '@/screens/posts/event/useEventPostData';

/** How many places are left, when it matters. */
export function AttendanceStatus({ status }: { status: EventData['eventAttendanceStatus'] }) {
  const { labels, messaging } = useTheme();
  // No status means nothing to say. 'full' is drawn in a quiet color, any other status in red.
  if (!status) return null;
  return (
    <Display
      aria-hidden
      type="footnote-medium"
      color={status === 'full' ? labels.tertiary : messaging.red}
      textAlign="left"
    >
      {t(`events.${status}`)}
    </Display>
  );
}

export function EventTime({ children }: { children: string }) {
  // An empty time draws nothing, so it costs no gap in the column.
  if (!children) return null;
  return (
    <Display aria-hidden type="footnote-medium" textAlign="left" accessibilityLabel="event date">
      {children}
    </Display>
  );
}

type Price = Pick<EventData, 'currencyCode' | 'formattedAmount'>;

/**
 * Filtering first avoids a stray space: 'USD' and '25.00' give 'USD 25.00', and the amount alone
 * gives '25.00'.
 */
export const getEventPrice = ({ currencyCode, formattedAmount }: Price) =>
  [currencyCode, formattedAmount].filter(Boolean).join(' ');

export function EventPrice({ event }: { event: Price }) {
  return (
    <Display aria-hidden type="footnote-medium" textAlign="left" accessibilityLabel="event price">
      {getEventPrice(event)}
    </Display>
  );
}
