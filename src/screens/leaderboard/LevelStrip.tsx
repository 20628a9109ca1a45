/*
 * Draws the levels in a horizontally scrolling row with a progress bar above them. The bar's
 * length can't be known before layout, so the strip and the current level's badge report their
 * sizes first. Once the badge has a position, a timer scrolls the row to it and puts the bar in
 * the place of a blank of equal height, which keeps the badges from jumping.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ProgressBar } from '@/components/progress/ProgressBar';
import type { GamificationLevel } from '@/data/gamification/records';

import { GamificationLevelBadge } from './GamificationLevelBadge';

type LevelStripProps = {
  levels: GamificationLevel[];
  currentLevel: number;
  isHighest: boolean;
  color: string;
  onPressLevel: () => void;
};

/** The row moves once its levels have been seen where they begin. */
const SCROLL_DELAY_MS = 200;
/**
 * Side padding of the row of badges, also used in working out the length of the bar.
 */
const EDGE = 16;

/** The community's levels side by side, under a bar that reaches to the member's. */
export function LevelStrip({
  levels,
  currentLevel,
  isHighest,
  color,
  onPressLevel,
}: LevelStripProps) {
  const row = useRef<ScrollView>(null);
  // Width of the whole scrollable content, not of the visible part, because the inner view is
  // measured.
  const [stripWidth, setStripWidth] = useState(0);
  // Stays at zero if no level equals `currentLevel`, as no badge then gets a layout handler.
  const [badge, setBadge] = useState({ x: 0, width: 0 });
  const [isBarShown, setIsBarShown] = useState(false);

  useEffect(() => {
    // Zero means not measured yet. Without a matching level the effect stops here each time, so
    // the row stays put and the blank remains.
    if (!badge.x) return;
    const timer = setTimeout(() => {
      // Stops 8 points short of the badge, so that it does not touch the left edge.
      row.current?.scrollTo({ x: badge.x - 8, animated: true });
      setIsBarShown(true);
    }, SCROLL_DELAY_MS);
    // A new position within the delay cancels the pending scroll and starts the wait again;
    // leaving the screen cancels it too.
    return () => clearTimeout(timer);
  }, [badge.x]);

  // Share of the strip up to the middle of the badge plus `EDGE`. For x 200, width 60 and a strip
  // of 984 this is (200 + 30 + 16) / 984 = 0.25, drawn as 25 percent. An unmeasured strip divides
  // by 1 instead of 0, and the cap at 100 below absorbs the large result.
  const reached = (badge.x + badge.width / 2 + EDGE) / (stripWidth || 1);
  return (
    <ScrollView ref={row} horizontal showsHorizontalScrollIndicator={false}>
      <View
        style={styles.strip}
        onLayout={({ nativeEvent }) => setStripWidth(nativeEvent.layout.width)}
      >
        {isBarShown ? (
          <ProgressBar
            itemId="level"
            progress={isHighest ? 100 : Math.min(100, reached * 100)}
            color={color}
            height={4}
          />
        ) : (
          <View style={styles.blank} />
        )}
        <View style={styles.levels}>
          {levels.map(({ id, level, name, points_required }) => (
            <GamificationLevelBadge
              key={id}
              accessibilityLabel={`level-${level}`}
              gamificationStats={{
                current_level: level,
                current_level_name: name,
                points_to_next_level: points_required,
              }}
              isLocked={level > currentLevel}
              backgroundColor="transparent"
              shouldAddPadding={false}
              useShortText
              onPress={onPressLevel}
              onLayout={
                level === currentLevel
                  ? ({ nativeEvent: { layout } }) => setBadge({ x: layout.x, width: layout.width })
                  : undefined
              }
            />
          ))}
        </View>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { gap: 12 },
  blank: { height: 4 },
  levels: { flexDirection: 'row', gap: 16, paddingHorizontal: EDGE },
});
