import { ScrollView, StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withSpring, withTiming } from 'react-native-reanimated';

import { PhotoProfile } from '@/components/avatars/PhotoProfile';
import { Pressable } from '@/components/buttons/Pressable';
import { CloseSmIcon } from '@/components/icons/CloseSmIcon';
import { raiseShield } from '@/components/sheets/TapShield';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { scale } from '@/components/typography/scale';
import type { QuickSearchRecord } from '@/data/search/records';
import { asText } from '@/utils/asText';

type SearchResultsScrollViewProps = {
  searchResults: QuickSearchRecord[];
  onSearchRecordPress: (record: QuickSearchRecord) => void;
};

/** As high as the picture in it. */
const CHIP_HEIGHT = scale(32);
const SPRING = { damping: 20, stiffness: 150, mass: 0.5 };
const MARGIN_TIMING = { duration: 150 };

/** What has been chosen, as a row of chips; a tap on one takes it out. */
export function SearchResultsScrollView({
  searchResults,
  onSearchRecordPress,
}: SearchResultsScrollViewProps) {
  const isOpen = searchResults.length > 0;
  const room = useAnimatedStyle(
    () => ({
      height: withSpring(isOpen ? CHIP_HEIGHT : 0, SPRING),
      marginTop: withTiming(isOpen ? 12 : 0, MARGIN_TIMING),
      marginBottom: withTiming(isOpen ? 16 : 0, MARGIN_TIMING),
    }),
    [isOpen],
  );
  return (
    <Animated.View style={[styles.box, room]}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        overScrollMode="never"
        bounces={false}
        keyboardShouldPersistTaps="handled"
      >
        {searchResults.map((record) => (
          <Chip
            key={record.id}
            record={record}
            onPress={() => {
              raiseShield();
              onSearchRecordPress(record);
            }}
          />
        ))}
      </ScrollView>
    </Animated.View>
  );
}

function Chip({ record, onPress }: { record: QuickSearchRecord; onPress: () => void }) {
  const { background, labels } = useTheme();
  const { title, picture } = getChipLook(record);
  return (
    <Pressable
      backgroundColor={background.tertiary}
      accessibilityLabel={`Remove ${title}`}
      onPress={onPress}
      style={styles.chip}
    >
      <PhotoProfile name={title} source={{ uri: picture }} />
      <Display type="caption-medium" style={styles.title}>
        {title}
      </Display>
      <CloseSmIcon color={labels.secondary} />
    </Pressable>
  );
}

function getChipLook({ type, attributes }: QuickSearchRecord) {
  const { name, avatar_url, author } = attributes;
  switch (type) {
    case 'space':
      // A space's emoji is no picture, so the initials show.
      return { title: asText(name), picture: '' };
    case 'community_member':
      return { title: asText(name), picture: asText(avatar_url) };
    case 'post':
      return { title: asText(name), picture: asText(author?.avatar_url) };
    case 'comment':
      return { title: asText(attributes.title), picture: asText(author?.avatar_url) };
    default:
      return { title: '', picture: '' };
  }
}

const styles = StyleSheet.create({
  box: { alignSelf: 'stretch', marginLeft: 40, overflow: 'hidden' },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    height: CHIP_HEIGHT,
    marginRight: 12,
    paddingRight: 4,
    borderRadius: 6,
    overflow: 'hidden',
  },
  title: { marginLeft: 8, marginRight: 10 },
});
