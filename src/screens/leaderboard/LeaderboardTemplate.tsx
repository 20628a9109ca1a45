/*
 * Lays out the leaderboard as one scroll view with the level card, the period pills and the
 * ranking, plus a sheet that opens from the card. Data and the chosen period come in as props, and
 * changes go back through callbacks, so the parent owns them. The view itself keeps just what
 * scrolling needs: the measured height of the card, and whether the scroll offset has passed it.
 * That flag decides if the pills get a backing.
 */
import { useScrollToTop } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { usePullToRefresh } from '@/api/query/usePullToRefresh';
import { column } from '@/components/containers/column';
import type { SheetHandle } from '@/components/sheets/useModalHandle';
import { withOpacity } from '@/components/theme/colors';
import { useTheme } from '@/components/theme/useTheme';
import type {
  GamificationLevel,
  LeaderboardEntry,
  LeaderboardPeriod,
} from '@/data/gamification/records';
import { listHeightAtom } from '@/data/home/homeAtoms';
import type { CommunityMember } from '@/data/session/records';
import { PullToRefresh } from '@/device/refreshControl/PullToRefresh';

import { getLevelTheme } from './getLevelTheme';
import { HowGamificationWorksBottomSheet } from './HowGamificationWorksBottomSheet';
import { LevelCard } from './LevelCard';
import { PeriodPills } from './PeriodPills';
import { Ranking } from './Ranking';

type LeaderboardTemplateProps = {
  /**
   * While this is undefined, the level becomes NaN and no ranking row is marked as the member's
   * own.
   */
  currentMember?: CommunityMember;
  levels: GamificationLevel[];
  leaderboard: LeaderboardEntry[];
  isLoadingLeaderboard: boolean;
  hasFailed: boolean;
  selectedPeriod: LeaderboardPeriod;
  onChangePeriod: (period: LeaderboardPeriod) => void;
  /**
   * Shared by the pull gesture and the retry button; the button discards the promise.
   */
  onRefetch: () => Promise<unknown>;
};

export function LeaderboardTemplate({
  currentMember,
  levels,
  leaderboard,
  isLoadingLeaderboard,
  hasFailed,
  selectedPeriod,
  onChangePeriod,
  onRefetch,
}: LeaderboardTemplateProps) {
  const theme = useTheme();
  const { background, labels } = theme;
  // The fallback catches null as well as undefined. Without it `Number(null)` would be 0 and pick
  // the basic tier, whereas NaN fails both comparisons in `getLevelTheme` and picks the top one.
  const level = Number(currentMember?.gamification_stats?.current_level ?? Number.NaN);
  // As strong as the light that the home screen throws on the top of the page.
  const glow = withOpacity(getLevelTheme(level, theme).background, 0.85);
  const page = useRef<ScrollView>(null);
  const sheet = useRef<SheetHandle>(null);
  // A ref, because the height is read in the scroll handler alone and a new value needs no redraw.
  const pillsTop = useRef(0);
  // Set on each scroll event, but React skips the redraw while the boolean stays the same.
  const [arePillsPinned, setArePillsPinned] = useState(false);
  // As a row of the home screen's list this would be as high as all that it holds, and pin nothing.
  const listHeight = useAtomValue(listHeightAtom);
  // Pressing the tab that is already open scrolls this list back to its start.
  useScrollToTop(page);

  // The sticky index counts direct children of the scroll view: the card's wrapper is 0 and the
  // pills are 1, so a child put before the pills must raise it. Pinned pills need two layers,
  // since the glow is translucent and the rows passing beneath would show through without the
  // opaque background under it.
  return (
    <View style={listHeight > 0 ? { height: listHeight } : styles.page}>
      <ScrollView
        ref={page}
        testID="leaderboard"
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        stickyHeaderIndices={[1]}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) =>
          setArePillsPinned(nativeEvent.contentOffset.y > pillsTop.current)
        }
        refreshControl={
          <PullToRefresh
            {...usePullToRefresh(onRefetch)}
            tintColor={labels.primary}
            progressBackgroundColor={background.secondary}
          />
        }
        contentContainerStyle={[column, styles.content]}
      >
        <View
          onLayout={({ nativeEvent }) => {
            // The pills come right after this view, so its height is the offset at which they
            // count as pinned. With a height of 180, an offset of 180 leaves them plain and 181
            // gives them their backing.
            pillsTop.current = nativeEvent.layout.height;
          }}
        >
          <LevelCard
            member={currentMember}
            levels={levels}
            onPressLevel={() => sheet.current?.present()}
          />
        </View>
        <View style={arePillsPinned && { backgroundColor: background.primary }}>
          <View style={arePillsPinned && { backgroundColor: glow }}>
            <PeriodPills selectedPeriod={selectedPeriod} onChangePeriod={onChangePeriod} />
          </View>
        </View>
        <Ranking
          entries={leaderboard}
          period={selectedPeriod}
          ownId={currentMember?.id}
          isLoading={isLoadingLeaderboard}
          hasFailed={hasFailed}
          onRetry={() => void onRefetch()}
        />
      </ScrollView>
      <HowGamificationWorksBottomSheet ref={sheet} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  // The end lies below the home screen's tabs and under its banner of a live room.
  content: { paddingBottom: 136 },
});
