import { BottomSheetFlatList, type BottomSheetModal } from '@gorhom/bottom-sheet';
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BottomSheet } from '@/components/sheets/BottomSheet';
import { EmptyMessage } from '@/components/stacks/EmptyMessage';
import { Title } from '@/components/typography/Title';
import { useGetMemberTags } from '@/data/members/queries';
import type { CommunityMemberTag } from '@/data/session/records';
import { t } from '@/i18n/translate';

import { MemberTagRow } from './MemberTagRow';

type MemberTagsBottomSheetProps = {
  bottomSheetRef: RefObject<BottomSheetModal | null>;
  selectedTags: CommunityMemberTag[];
  onPressTag: (tag: CommunityMemberTag) => void;
};

export function MemberTagsBottomSheet({
  bottomSheetRef,
  selectedTags,
  onPressTag,
}: MemberTagsBottomSheetProps) {
  const insets = useSafeAreaInsets();
  const { memberTags, fetchNextPage } = useGetMemberTags();
  const selectedIds = new Set(selectedTags.map(({ id }) => id));

  return (
    <BottomSheet
      isModal
      bottomSheetRef={bottomSheetRef}
      index={0}
      snapPoints={['80%']}
      enableDynamicSizing={false}
      topInset={insets.top}
    >
      <View style={styles.title}>
        <Title type="tertiary" textAlign="left">
          {t('membersDirectory.filters.tag')}
        </Title>
      </View>
      <BottomSheetFlatList
        data={memberTags}
        keyExtractor={(tag: CommunityMemberTag) => String(tag.id)}
        initialNumToRender={20}
        maxToRenderPerBatch={20}
        onEndReached={() => fetchNextPage()}
        contentContainerStyle={{ paddingBottom: insets.bottom }}
        ListEmptyComponent={
          <EmptyMessage title={t('membersDirectory.filters.noTags')} description="" />
        }
        renderItem={({ item }: { item: CommunityMemberTag }) => (
          <MemberTagRow tag={item} isSelected={selectedIds.has(item.id)} onPress={onPressTag} />
        )}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: 20, paddingVertical: 12 },
});
