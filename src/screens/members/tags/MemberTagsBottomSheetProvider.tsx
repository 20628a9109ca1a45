import { createContext, type ReactNode, useContext, useState } from 'react';

import { useSheet } from '@/components/sheets/useSheet';
import type { CommunityMemberTag } from '@/data/session/records';

import { MemberTagsBottomSheet } from './MemberTagsBottomSheet';
import { toggleTag } from './toggleTag';

type MemberTagsBottomSheetValue = {
  /** Gives a function that keeps the sheet closed, as long as it has not opened yet. */
  openMemberTagsBottomSheet: (options?: { allowMultiSelection?: boolean }) => () => void;
  closeMemberTagsBottomSheet: () => void;
  /** In the order picked. */
  selectedMemberTags: CommunityMemberTag[];
  clearSelectedMemberTags: () => void;
  updateSelectedMemberTags: (tags: CommunityMemberTag[]) => void;
};

const MemberTagsBottomSheetContext = createContext({} as MemberTagsBottomSheetValue);

export const useMemberTagsBottomSheet = () => useContext(MemberTagsBottomSheetContext);

/** One picker for the whole app; the tags picked stay until a screen clears them. */
export function MemberTagsBottomSheetProvider({ children }: { children: ReactNode }) {
  const { sheet, open, close } = useSheet('medium');
  const [selectedMemberTags, setSelectedMemberTags] = useState<CommunityMemberTag[]>([]);
  const [isMultiSelection, setIsMultiSelection] = useState(false);

  const clearSelectedMemberTags = () => setSelectedMemberTags([]);

  const openMemberTagsBottomSheet = ({ allowMultiSelection = false } = {}) => {
    setIsMultiSelection(allowMultiSelection);
    if (!allowMultiSelection) clearSelectedMemberTags();
    return open();
  };

  const pressTag = (tag: CommunityMemberTag) => {
    setSelectedMemberTags((selection) => toggleTag(selection, tag, isMultiSelection));
    if (!isMultiSelection) close();
  };

  return (
    <MemberTagsBottomSheetContext
      value={{
        openMemberTagsBottomSheet,
        closeMemberTagsBottomSheet: close,
        selectedMemberTags,
        clearSelectedMemberTags,
        updateSelectedMemberTags: setSelectedMemberTags,
      }}
    >
      {children}
      <MemberTagsBottomSheet
        bottomSheetRef={sheet}
        selectedTags={selectedMemberTags}
        onPressTag={pressTag}
      />
    </MemberTagsBottomSheetContext>
  );
}
