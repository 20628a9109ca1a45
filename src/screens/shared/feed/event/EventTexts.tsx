/*
 * Draws the footnotes of an event: attendance, time and price. The types of status and price
 * follow from what useEventPostData returns, so a change there shows here when types are checked.
 * Attendance and time vanish when empty, while the price keeps its text element even with nothing
 * in it.
 */
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { t } from '@/i18n/translate';
import type { useEventPostData } from '@/screens/shared/posts/useEventPostData';

type EventData = ReturnType<typeof useEventPostData>;

/** How many places are left, when it matters. */
export function AttendanceStatus({ status }: { status: EventData['eventAttendanceStatus'] }) {
  const { labels, messaging } = useTheme();
  // Stands after useTheme, since hooks must run on every render. The status also ends the
  // translation key, so full reads events.full, and a new status needs a text of its own there.
  if (!status) return null;
  return (
    <Display
      type="footnote-medium"
      color={status === 'full' ? labels.tertiary : messaging.red}
      textAlign="left"
    >
      {t(`events.${status}`)}
    </Display>
  );
}

export function EventTime({ children }: { children: string }) {
  if (!children) return null;
  return (
    <Display type="footnote-medium" textAlign="left" accessibilityLabel="event date">
      {children}
    </Display>
  );
}

type EventPriceProps = { event: Pick<EventData, 'currencyCode' | 'formattedAmount'> };

/**
 * Missing parts are dropped before joining, so EUR and 12 give "EUR 12", and 12 alone has no space
 * before it.
 */
export function EventPrice({ event: { currencyCode, formattedAmount } }: EventPriceProps) {
  return (
    <Display type="footnote-medium" textAlign="left" accessibilityLabel="event price">
      {[currencyCode, formattedAmount].filter(Boolean).join(' ')}
    </Display>
  );
}
