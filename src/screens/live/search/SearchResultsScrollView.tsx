import { ScrollView, StyleSheet, View } from 'react-native';

import { PhotoProfile } from '@/components/avatars/PhotoProfile';
import { Pressable } from '@/components/buttons/Pressable';
import { CloseSmIcon } from '@/components/icons/CloseSmIcon';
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

/**
 * What has been chosen, as a row of chips; a tap on one takes it out. It has its room from the start:
 * the results would move under a finger that taps on, and somebody else would be invited.
 */
export function SearchResultsScrollView({
  searchResults,
  onSearchRecordPress,
}: SearchResultsScrollViewProps) {
  return (
    <View style={styles.box}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        overScrollMode="never"
        bounces={false}
        keyboardShouldPersistTaps="handled"
      >
        {searchResults.map((record) => (
          <Chip key={record.id} record={record} onPress={() => onSearchRecordPress(record)} />
        ))}
      </ScrollView>
    </View>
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
  box: { height: CHIP_HEIGHT, marginTop: 12, marginBottom: 16, marginLeft: 40 },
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
