import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { createContext, type ReactNode, useContext, useRef, useState } from 'react';

import { useHaptics } from '@/components/sheets/useHaptics';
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

/** Lets the keyboard and a menu that was pressed go away first. */
const OPENING_DELAY_MS = 200;

const MemberTagsBottomSheetContext = createContext({} as MemberTagsBottomSheetValue);

export const useMemberTagsBottomSheet = () => useContext(MemberTagsBottomSheetContext);

/** One picker for the whole app; the tags picked stay until a screen clears them. */
export function MemberTagsBottomSheetProvider({ children }: { children: ReactNode }) {
  const sheet = useRef<BottomSheetModal>(null);
  const haptics = useHaptics();
  const [selectedMemberTags, setSelectedMemberTags] = useState<CommunityMemberTag[]>([]);
  const [isMultiSelection, setIsMultiSelection] = useState(false);

  const closeMemberTagsBottomSheet = () => sheet.current?.dismiss();
  const clearSelectedMemberTags = () => setSelectedMemberTags([]);

  const openMemberTagsBottomSheet = ({ allowMultiSelection = false } = {}) => {
    haptics.medium();
    setIsMultiSelection(allowMultiSelection);
    if (!allowMultiSelection) clearSelectedMemberTags();
    const timer = setTimeout(() => sheet.current?.present(), OPENING_DELAY_MS);
    return () => clearTimeout(timer);
  };

  const pressTag = (tag: CommunityMemberTag) => {
    setSelectedMemberTags((selection) => toggleTag(selection, tag, isMultiSelection));
    if (!isMultiSelection) closeMemberTagsBottomSheet();
  };

  return (
    <MemberTagsBottomSheetContext
      value={{
        openMemberTagsBottomSheet,
        closeMemberTagsBottomSheet,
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
