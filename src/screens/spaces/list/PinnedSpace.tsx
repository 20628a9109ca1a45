/*
 * Draws one space as a bordered card with its emoji, a caption and its name, and passes a press on
 * to the caller. It keeps no state and doesn't navigate by itself. `SpacesList` puts it in the
 * list's header, and only when there is a default space.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { FadeInLeft } from 'react-native-reanimated';

import { Pressable } from '@/components/buttons/Pressable';
import { ChevronRight } from '@/components/icons/ChevronRight';
import { SpaceEmoji } from '@/components/images/SpaceEmoji';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Headline } from '@/components/typography/Headline';
import type { Space } from '@/data/spaces/records';
import { t } from '@/i18n/translate';

/**
 * The callback may be left out; the card then looks the same, but a press does nothing.
 */
type PinnedSpaceProps = { defaultSpace: Space; onPressDefaultSpace?: () => void };

/** The member's default space, above all groups. */
export function PinnedSpace({ defaultSpace, onPressDefaultSpace }: PinnedSpaceProps) {
  const { grays, labels } = useTheme();
  // The animation plays when the card mounts, so it runs again if the default space goes away and
  // comes back.
  return (
    <Animated.View entering={FadeInLeft} style={styles.frame}>
      <Pressable
        testID="pinned-space-container"
        onPress={onPressDefaultSpace}
        style={[styles.card, { borderColor: grays.quaternary }]}
      >
        <SpaceEmoji source={defaultSpace} />
        <View style={styles.texts}>
          <Display type="tagline-semibold" color={labels.tertiary} textAlign="left">
            {t('defaultSpace.pinnedSpace')}
          </Display>
          <Headline
            type="semibold"
            color={labels.primary}
            textAlign="left"
            numberOfLines={1}
            selectable={false}
            accessibilityLabel="Pinned Space"
          >
            {defaultSpace.name}
          </Headline>
        </View>
        <ChevronRight />
      </Pressable>
    </Animated.View>
  );
}

/**
 * The texts take all the room between the emoji and the chevron, which keeps the chevron at the
 * right edge and cuts a long name short on its one line.
 */
const styles = StyleSheet.create({
  frame: { marginVertical: 8, marginHorizontal: 20 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
  },
  texts: { flex: 1, gap: 2 },
});
