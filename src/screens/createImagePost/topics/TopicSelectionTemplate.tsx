import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Pressable } from '@/components/buttons/Pressable';
import { CheckboxMark } from '@/components/inputs/Checkbox';
import { EmptyMessage } from '@/components/stacks/EmptyMessage';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import type { TopicData } from '@/data/spaces/lockScreenRecords';
import { showAlert } from '@/device/alert/alert';
import { keyboardInLists } from '@/device/softKeyboard/keyboardInLists';
import { t } from '@/i18n/translate';

import { isSelected, toggleTopic } from './toggleTopic';

export type TopicSelection = {
  selectedTopics: TopicData[];
  setSelectedTopics: (topics: TopicData[]) => void;
};

export function TopicSelectionTemplate({
  topics,
  selectedTopics,
  setSelectedTopics,
}: TopicSelection & { topics: TopicData[] }) {
  const { background, border, labels } = useTheme();
  const { isAdmin } = useCommunityMemberContext();
  const { bottom } = useSafeAreaInsets();

  const onCheckmarkPress = (topic: TopicData) => {
    const selection = toggleTopic(selectedTopics, topic);
    if (selection) setSelectedTopics(selection);
    else showAlert(t('createPost.chooseFiveTopics'), t('createPost.chooseFiveTopicsDescription'));
  };

  if (topics.length === 0) {
    return (
      <View style={styles.empty}>
        <EmptyMessage
          title={t('createPost.noTopics')}
          description={t('createPost.noTopicsDescription')}
        />
      </View>
    );
  }
  const offered = topics.filter((topic) => isAdmin || !topic.admin_only);
  return (
    <BottomSheetScrollView
      {...keyboardInLists}
      style={{ backgroundColor: background.primary }}
      contentContainerStyle={{ paddingBottom: bottom }}
    >
      {offered.map((topic) => (
        <Pressable
          key={topic.id}
          accessibilityRole="checkbox"
          aria-checked={isSelected(selectedTopics, topic)}
          onPress={() => onCheckmarkPress(topic)}
          style={[styles.row, { borderColor: border.primary }]}
        >
          <View style={styles.name}>
            <Display textAlign="left" color={labels.primary} numberOfLines={1}>
              {topic.name}
            </Display>
          </View>
          <CheckboxMark checked={isSelected(selectedTopics, topic)} />
        </Pressable>
      ))}
    </BottomSheetScrollView>
  );
}

const styles = StyleSheet.create({
  empty: { flex: 1, justifyContent: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 12,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
  },
  name: { maxWidth: '80%' },
});
