/*
 * Decides what stands below the pills: the rows, placeholders, a retry view or a message that the
 * ranking is empty. Entries come first, so rows that are already there stay visible during a
 * reload or after a failure. The places are not part of the data but follow from the order of the
 * entries.
 */
import { useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';

import { RetryView } from '@/components/containers/RetryView';
import { Rows } from '@/components/lists/Rows';
import { Skeleton } from '@/components/skeleton/Skeleton';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { scale } from '@/components/typography/scale';
import { Title } from '@/components/typography/Title';
import type { LeaderboardEntry, LeaderboardPeriod } from '@/data/gamification/records';
import { t } from '@/i18n/translate';

import { RankingRow } from './RankingRow';

type RankingProps = {
  entries: LeaderboardEntry[];
  period: LeaderboardPeriod;
  /** The signed-in member. */
  ownId?: number;
  isLoading: boolean;
  hasFailed: boolean;
  onRetry: () => void;
};

/** Drawn first, as many as a screen shows; the others follow. */
const FIRST_ROWS = 8;

export function Ranking({ entries, period, ownId, isLoading, hasFailed, onRetry }: RankingProps) {
  // The first render gets 8, then React renders again at low priority with Infinity, and `slice(0,
  // Infinity)` takes everything. With 50 entries on mounting, 8 rows are drawn and then all 50.
  // The hook must stay above the early returns, since hooks have to run in the same order on each
  // render.
  const rowCount = useDeferredValue(Infinity, FIRST_ROWS);
  if (entries.length > 0) {
    // The entries must arrive sorted, as the place is simply the index plus one; two members with
    // equal points get different places. An undefined `ownId` matches none of the entries.
    return (
      <View style={styles.rows}>
        <Rows
          data={entries.slice(0, rowCount)}
          keyExtractor={({ community_member_id }) => String(community_member_id)}
          renderItem={(entry, index) => (
            <RankingRow
              entry={entry}
              place={index + 1}
              period={period}
              isOwn={entry.community_member_id === ownId}
            />
          )}
        />
      </View>
    );
  }
  // Checked before the failure, so that a retry which sets `isLoading` shows placeholders even if
  // `hasFailed` is still true.
  if (isLoading) return <Placeholders />;
  return hasFailed ? <RetryView hasBackground={false} onRetry={onRetry} /> : <EmptyRanking />;
}

/**
 * Reached when loading has ended without a failure and without entries. The title shrinks to stay
 * on one line in longer languages.
 */
function EmptyRanking() {
  const { labels } = useTheme();
  return (
    <View style={styles.empty}>
      <Title type="secondary" color={labels.primary} numberOfLines={1} adjustsFontSizeToFit>
        {t('gamification.emptyLeaderboardTitle')}
      </Title>
      <Display>{t('gamification.emptyLeaderboardDescription')}</Display>
    </View>
  );
}

/**
 * Shares the `rows` style with the real ranking, so padding and gaps stay the same when the
 * entries replace it.
 */
const Placeholders = () => (
  <View style={styles.rows} testID="ranking-placeholders">
    {Array.from({ length: 6 }, (_, index) => (
      <View key={index} style={styles.placeholder}>
        <Skeleton.Shape size={scale(25)} borderRadius={6} shouldAddMargin={false} />
        <Skeleton.Shape size={scale(40)} borderRadius={99} shouldAddMargin={false} />
        <View style={styles.lines}>
          <Skeleton.Row width={124} height={11} shouldAddMargin={false} />
          <Skeleton.Row width={98} height={11} shouldAddMargin={false} />
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  rows: { gap: 24, paddingVertical: 12, paddingHorizontal: 20 },
  empty: { alignItems: 'center', gap: 8, paddingVertical: 32, paddingHorizontal: 20 },
  placeholder: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  lines: { gap: 8 },
});
