/*
 * Draws one community as a row that can be tapped: picture, name and address, with a badge on the
 * picture when something is waiting. The caller decides which row is active and what a tap does;
 * the row itself only looks up its badge count, the theme and the colour scheme.
 */
import { StyleSheet, useColorScheme, View } from 'react-native';

import { NumberLessBadge } from '@/components/avatars/NumberLessBadge';
import { PhotoProfile } from '@/components/avatars/PhotoProfile';
import { Pressable } from '@/components/buttons/Pressable';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { useGetCommunitySwitcherBadgeApi } from '@/data/notifications/badges';
import { inWords } from '@/utils/inWords';

type CommunityCardProps = {
  communityId: number;
  name: string;
  url: string;
  source?: { uri: string };
  /**
   * Used behind the picture's fallback, one colour for each colour scheme.
   */
  brandColor?: { light?: string; dark?: string };
  isActive?: boolean;
  onPress?: () => void;
};

/** A row of the community switcher. */
export function CommunityCard({
  communityId,
  name,
  url,
  source,
  brandColor,
  isActive = false,
  onPress,
}: CommunityCardProps) {
  const { grays, labels } = useTheme();
  // Picks between the two brand colours without crossing over: in dark mode a community with only
  // a light colour passes undefined, and PhotoProfile has to manage without one.
  const isDark = useColorScheme() === 'dark';
  // Each row asks for its own community by id. Only whether the count is above zero matters, so 1
  // and 40 show the same badge.
  const { count } = useGetCommunitySwitcherBadgeApi({ communityId });

  // The active state is told three ways, by background, accessibilityState and aria-pressed, and
  // all three must follow isActive, or screen readers and eyes would learn different things.
  return (
    <Pressable
      testID={`${name}-community-card`}
      accessibilityLabel={inWords(name, url)}
      accessibilityState={{ selected: isActive }}
      aria-pressed={isActive}
      backgroundColor={isActive ? grays.quinary : undefined}
      style={styles.row}
      onPress={onPress}
    >
      <View>
        <PhotoProfile
          name={name}
          source={source}
          fallBackImageColor={isDark ? brandColor?.dark : brandColor?.light}
        />
        {count > 0 && (
          <View style={styles.badge}>
            <NumberLessBadge />
          </View>
        )}
      </View>
      <View style={styles.labels}>
        <Display
          type="subhead-semibold"
          color={labels.primary}
          textAlign="left"
          numberOfLines={1}
          accessibilityLabel="community-name"
        >
          {name}
        </Display>
        <Display
          type="subhead"
          color={labels.tertiary}
          textAlign="left"
          numberOfLines={1}
          accessibilityLabel="community-url"
        >
          {url}
        </Display>
      </View>
    </Pressable>
  );
}

/**
 * The badge is placed against the View around the picture and sticks out by 2 at its corner,
 * without moving the name. The labels take the remaining width, which is what makes their single
 * lines cut off instead of widening the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    gap: 12,
    padding: 12,
    borderRadius: 12,
  },
  labels: { flex: 1, gap: 2 },
  badge: { position: 'absolute', top: -2, right: -2 },
});
