import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { SpaceEmoji } from '@/components/images/SpaceEmoji';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { scale } from '@/components/typography/scale';
import type { Space, SpaceNotificationDetail } from '@/data/spaces/records';
import { useBadgeStyle } from '@/screens/shared/useBadgeStyle';

type SpaceRowProps = { space: Space; unread?: SpaceNotificationDetail; onPress: () => void };

export function SpaceRow({ space, unread, onPress }: SpaceRowProps) {
  const { background, labels } = useTheme();
  const badge = useBadgeStyle();
  const notifications = unread?.unread_notifications_count ?? 0;
  const hasNews = notifications > 0 || (unread?.unread_content_count ?? 0) > 0;
  return (
    <Pressable accessibilityLabel={space.name} onPress={onPress} style={styles.row}>
      <SpaceEmoji source={space} />
      <View style={styles.name}>
        <Display
          type={hasNews ? 'subhead-bold' : 'subhead'}
          color={hasNews ? labels.primary : labels.secondary}
          textAlign="left"
          numberOfLines={1}
        >
          {space.name}
        </Display>
      </View>
      {notifications > 0 ? (
        <View style={[styles.count, { backgroundColor: badge.backgroundColor }]}>
          <Display type="caption-semibold" color={badge.color}>
            {notifications}
          </Display>
        </View>
      ) : (
        hasNews && <View style={[styles.dot, { backgroundColor: background.brand }]} />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: scale(48),
    marginHorizontal: 8,
    paddingHorizontal: 12,
    borderRadius: 12,
  },
  name: { flex: 1 },
  count: {
    minWidth: scale(20),
    height: scale(20),
    paddingHorizontal: 6,
    borderRadius: 99,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 8, height: 8, borderRadius: 4, marginRight: 6 },
});
