import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { ChevronRight } from '@/components/icons/ChevronRight';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import type { TopicData } from '@/data/spaces/lockScreenRecords';
import { t } from '@/i18n/translate';

/** What the post is about; opens the topics. */
export function TopicRow({ topics, onPress }: { topics: TopicData[]; onPress: () => void }) {
  const { labels } = useTheme();
  const [first, ...others] = topics;
  const selected = others.length > 0 ? `${topics.length} ${t('createPost.topics')}` : first?.name;
  return (
    <Pressable accessibilityLabel="Select Topic" style={styles.row} onPress={onPress}>
      <Display type="subhead-semibold" color={labels.secondary}>
        {t('createPost.topics')}
      </Display>
      <View style={styles.choice}>
        <Display
          numberOfLines={1}
          color={selected ? labels.secondary : labels.tertiary}
          accessibilityLabel={others.length > 0 ? 'selected topics' : undefined}
        >
          {selected ?? t('createPost.selectTopics')}
        </Display>
        <ChevronRight size={20} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingVertical: 12,
    paddingHorizontal: 20,
  },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 8, flexShrink: 1, maxWidth: 230 },
});
