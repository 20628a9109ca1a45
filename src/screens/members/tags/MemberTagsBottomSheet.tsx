import type { RefObject } from 'react';

import { PickerRow } from '@/components/sheets/PickerRow';
import { PickerSheet } from '@/components/sheets/PickerSheet';
import type { SheetHandle } from '@/components/sheets/useModalHandle';
import { EmptyMessage } from '@/components/stacks/EmptyMessage';
import { useGetMemberTags } from '@/data/members/queries';
import type { CommunityMemberTag } from '@/data/session/records';
import { t } from '@/i18n/translate';

type MemberTagsBottomSheetProps = {
  bottomSheetRef: RefObject<SheetHandle | null>;
  selectedTags: CommunityMemberTag[];
  onPressTag: (tag: CommunityMemberTag) => void;
};

export function MemberTagsBottomSheet({
  bottomSheetRef,
  selectedTags,
  onPressTag,
}: MemberTagsBottomSheetProps) {
  const { memberTags, ...query } = useGetMemberTags();
  const selectedIds = new Set(selectedTags.map(({ id }) => id));
  return (
    <PickerSheet
      bottomSheetRef={bottomSheetRef}
      title={t('membersDirectory.filters.tag')}
      options={memberTags}
      query={query}
      ListEmptyComponent={
        <EmptyMessage title={t('membersDirectory.filters.noTags')} description="" />
      }
      renderOption={(tag) => (
        <PickerRow
          name={tag.name}
          emojiOf={tag}
          isSelected={selectedIds.has(tag.id)}
          onPress={() => onPressTag(tag)}
        />
      )}
    />
  );
}
