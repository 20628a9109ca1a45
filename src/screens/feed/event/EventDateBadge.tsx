/*
 * Draws a bordered leaf with the day above the month, in a large and a small form that differ in
 * text styles and least size. The date is taken from the event settings of the post, the colors
 * from the theme.
 */
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Headline } from '@/components/typography/Headline';
import { scale } from '@/components/typography/scale';
import { Title } from '@/components/typography/Title';
import type { Post } from '@/data/posts/records';
import { getDayAndMonth } from '@/i18n/dates';

type EventDateBadgeProps = { post: Post; size?: 'lg' | 'sm' };

/** The leaf of a calendar on which an event begins. */
export function EventDateBadge({ post, size = 'lg' }: EventDateBadgeProps) {
  const { background, border, labels, messaging } = useTheme();
  const { event_setting_attributes: settings } = post;
  // A post without event settings gets no leaf, so callers can place the badge without checking
  // first.
  if (!settings) return null;

  // Just the start counts: an event that runs over several days shows its first day.
  const { day, month } = getDayAndMonth(settings.starts_at);
  // The side is 48 or 40 before scaling, and it serves as a minimum in both directions, so the
  // leaf can still grow with its text.
  const side = scale(size === 'lg' ? 48 : 40);
  return (
    <View
      aria-hidden
      style={[
        styles.leaf,
        {
          minWidth: side,
          minHeight: side,
          backgroundColor: background.primary,
          borderColor: border.primary,
        },
      ]}
    >
      {size === 'lg' ? (
        <>
          <Title type="tertiary" color={labels.primary} selectable={false}>
            {day}
          </Title>
          <Display type="subhead-bold" color={messaging.red}>
            {month}
          </Display>
        </>
      ) : (
        <>
          <Headline color={labels.primary} selectable={false}>
            {day}
          </Headline>
          <Display type="caption-semibold" color={messaging.red}>
            {month}
          </Display>
        </>
      )}
    </View>
  );
}

/**
 * Without alignSelf the leaf could be stretched to the height of the row that it stands in.
 */
const styles = StyleSheet.create({
  leaf: {
    alignSelf: 'flex-start',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 8,
  },
});
