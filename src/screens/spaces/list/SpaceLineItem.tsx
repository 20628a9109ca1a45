/*
 * Turns a space and its unread counts into one row of emoji, name and badge. Either count makes
 * the name bold, but only unread content brings up the badge and gives its number, while
 * notifications decide the badge's colour. Presses are left to `SpacesListRow`, which wraps it.
 */
import { StyleSheet, View } from 'react-native';

import { Badge } from '@/components/avatars/Badge';
import { SpaceEmoji } from '@/components/images/SpaceEmoji';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Headline } from '@/components/typography/Headline';
import { useBrandedApp } from '@/data/session/useBrandedApp';
import type { Space, SpaceNotificationDetail } from '@/data/spaces/records';

type SpaceLineItemProps = { space: Space; spaceNotificationData?: SpaceNotificationDetail };

/**
 * A missing count becomes `NaN`, which isn't above zero, and a count given as text, such as '3',
 * works like the number.
 */
const isAboveZero = (count: unknown) => Number(count) > 0;

/** A space's emoji and name, bold while there is something new in it. */
export function SpaceLineItem({ space, spaceNotificationData }: SpaceLineItemProps) {
  const { labels } = useTheme();
  const { isBrandedApp } = useBrandedApp();
  const { unread_notifications_count, unread_content_count } = spaceNotificationData ?? {};
  const hasNotifications = isAboveZero(unread_notifications_count);
  const hasContent = isAboveZero(unread_content_count);
  // With 2 notifications and no content the name is bold without a badge. With 5 of content alone
  // the badge is a gray 5, and with both it is red, or `brand` in a branded app.
  const isHighlighted = hasNotifications || hasContent;
  const notificationStyle = isBrandedApp ? 'brand' : 'red';
  return (
    <View style={styles.row}>
      <View style={styles.space}>
        <SpaceEmoji source={space} />
        <View style={styles.name}>
          {isHighlighted ? (
            <Headline
              type="semibold"
              color={labels.primary}
              textAlign="left"
              numberOfLines={2}
              selectable={false}
            >
              {space.name}
            </Headline>
          ) : (
            <Display color={labels.tertiary} textAlign="left" numberOfLines={2}>
              {space.name}
            </Display>
          )}
        </View>
      </View>
      {hasContent && (
        <Badge
          quantity={unread_content_count}
          badgeStyle={hasNotifications ? notificationStyle : 'gray'}
        />
      )}
    </View>
  );
}

/**
 * The limit of 85% leaves room for the badge, and the shrinking name wraps inside it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
  },
  space: { flexDirection: 'row', alignItems: 'center', gap: 8, maxWidth: '85%' },
  name: { flexShrink: 1 },
});
