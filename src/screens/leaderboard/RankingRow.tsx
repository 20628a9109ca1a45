/*
 * Draws one member of the ranking with place, photo, name, optional headline and points, and opens
 * the member's screen on a press. The place and the ownership flag are worked out by the caller;
 * the row itself just settles how the points read for the chosen period.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeInLeft } from 'react-native-reanimated';

import { PhotoProfile } from '@/components/avatars/PhotoProfile';
import { Pressable } from '@/components/buttons/Pressable';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Headline } from '@/components/typography/Headline';
import { type LeaderboardEntry, LeaderboardPeriod } from '@/data/gamification/records';
import { inWords } from '@/utils/inWords';

import { PlaceBadge } from './PlaceBadge';

type RankingRowProps = {
  entry: LeaderboardEntry;
  place: number;
  period: LeaderboardPeriod;
  isOwn: boolean;
};

export function RankingRow({ entry, place, period, isOwn }: RankingRowProps) {
  const { labels } = useTheme();
  const navigation = useNavigation();
  const { community_member_id, name, avatar_url, headline } = entry;
  const total = entry.total_points ?? 0;
  // A limited period shows points as a gain, the whole time as a plain total: 40 becomes "+40" for
  // seven days and 40 for all time. A missing total reads "+0" or 0.
  const points = period === LeaderboardPeriod.ALL_TIME ? total : `+${total}`;
  // The route takes the id as a string. The flag is the inverse of `isOwn`, so while the signed-in
  // member's id is unknown, the member's own row opens like anyone else's.
  const open = () =>
    navigation.navigate('MemberScreen', {
      memberId: String(community_member_id),
      isDifferentThanCurrentUser: !isOwn,
    });
  // The entering animation plays when a row mounts, not on each redraw. The accessibility label is
  // built from the same values that are drawn, including the plus sign. An empty headline yields
  // null, so no bare string ends up directly in a view.
  return (
    <Animated.View entering={FadeInLeft}>
      <Pressable
        accessibilityLabel={inWords(place, name, headline, points)}
        style={styles.row}
        onPress={open}
      >
        <PlaceBadge place={place} />
        <PhotoProfile size="md" name={name} source={{ uri: avatar_url ?? '' }} />
        <View style={styles.texts}>
          <Display type="subhead-semibold" color={labels.primary} textAlign="left">
            {name}
          </Display>
          {headline ? (
            <Display type="footnote" color={labels.tertiary} textAlign="left" numberOfLines={1}>
              {headline}
            </Display>
          ) : null}
        </View>
        <Headline type="bold" color={labels.primary} selectable={false}>
          {points}
        </Headline>
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
});
