import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BottomSheet } from '@/components/sheets/BottomSheet';
import type { SheetHandle } from '@/components/sheets/useModalHandle';
import { Headline } from '@/components/typography/Headline';
import { t } from '@/i18n/translate';

import { TopicSelectionScreen } from '../topics/TopicSelectionScreen';
import type { TopicSelection } from '../topics/TopicSelectionTemplate';

type TopicSheetProps = TopicSelection & {
  bottomSheetRef: Ref<SheetHandle>;
  spaceId: number | undefined;
};

export function TopicSheet({ bottomSheetRef, ...selection }: TopicSheetProps) {
  const { top } = useSafeAreaInsets();
  return (
    <BottomSheet
      isModal
      accessibilityLabel={t('createPost.selectTopics')}
      bottomSheetRef={bottomSheetRef}
      enableDynamicSizing={false}
      topInset={top}
    >
      <View style={styles.title}>
        <Headline type="semibold">{t('createPost.selectTopics')}</Headline>
      </View>
      <TopicSelectionScreen {...selection} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ title: { paddingTop: 8, paddingBottom: 16 } });
