/*
 * Shows a member in the author sheet as a member list row without select box, with a check mark at
 * the right when selected.
 */
import { CheckIcon } from '@/components/icons/CheckIcon';
import { useTheme } from '@/components/theme/useTheme';
import type { MemberSummary } from '@/data/members/records';
import { MemberListItem } from '@/screens/members/list/MemberListItem';

type AuthorSearchCellProps = {
  member: MemberSummary;
  isSelected: boolean;
  isDisabled?: boolean;
  onPress: (member: MemberSummary) => void;
};

/**
 * The fixed props follow the spread and so win over it, while isDisabled and onPress pass through
 * unchanged.
 */
export function AuthorSearchCell({ isSelected, ...row }: AuthorSearchCellProps) {
  const { labels } = useTheme();
  return (
    <MemberListItem
      {...row}
      accessibilityLabel={`Member ${row.member.name}`}
      hasToShowSelectBox={false}
      rightContent={isSelected ? <CheckIcon color={labels.primary} /> : undefined}
    />
  );
}
