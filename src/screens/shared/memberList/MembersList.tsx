import { useNavigation, useScrollToTop } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { type ReactElement, type ReactNode, useRef } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { RetryView } from '@/components/containers/RetryView';
import { List } from '@/components/lists/List';
import { EmptyMessage } from '@/components/stacks/EmptyMessage';
import { useTheme } from '@/components/theme/useTheme';
import type { MemberSummary } from '@/data/members/records';
import { t } from '@/i18n/translate';
import type { AppNavigation } from '@/routes/routes';

import { getCanMessageMember } from './getCanMessageMember';
import { type ListedPerson, MemberListItem } from './MemberListItem';
import { MemberDirectoryTemplateSkeleton } from './skeletons';

type ShownMember = ListedPerson & {
  community_member_id?: number | string;
} & Partial<Pick<MemberSummary, 'messaging_enabled' | 'can_receive_dm_from_current_member'>>;

type MembersListProps<Member> = {
  members: Member[];
  /** The first page is on its way. */
  isLoading?: boolean;
  isFetchingNextPage?: boolean;
  isRefetching?: boolean;
  /** The first page could not be had; a button asks again. */
  hasFailed?: boolean;
  refetch?: () => unknown;
  loadMore?: () => void;
  ListHeaderComponent?: ReactElement;
  /** By default the member's profile opens. */
  onPressMember?: (member: Member) => void;
  selectable?: boolean;
  selectedMembers?: Member[];
  hasToShowSelectBox?: boolean;
  /** Members who can't be written to are dimmed. */
  isMessagingContext?: boolean;
};

const ROOM_BELOW = 80;
/** Always the same: a new list would draw every row again. */
const NOBODY: never[] = [];

export function MembersList<Member extends ShownMember>({
  members,
  isLoading = false,
  isFetchingNextPage = false,
  isRefetching = false,
  hasFailed = false,
  refetch,
  loadMore,
  ListHeaderComponent,
  onPressMember,
  selectable = false,
  selectedMembers = NOBODY,
  hasToShowSelectBox = true,
  isMessagingContext = false,
}: MembersListProps<Member>) {
  const { background } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const navigation = useNavigation<AppNavigation>();
  const list = useRef<FlashListRef<Member>>(null);
  useScrollToTop(list);

  const openProfile = ({ community_member_id: id }: Member) => {
    if (id) navigation.push('MemberScreen', { memberId: String(id) });
  };
  const isSelected = (member: Member) =>
    selectedMembers.some((one) => one.community_member_id === member.community_member_id);
  const isDisabled = (member: Member) =>
    isMessagingContext &&
    getCanMessageMember(member, selectedMembers[0], selectedMembers.length > 1).status !==
      'enabled';

  const renderEmptyList = () => {
    if (isLoading) return <MemberDirectoryTemplateSkeleton />;
    if (isRefetching) return null;
    if (hasFailed) return <RetryView onRetry={() => void refetch?.()} />;
    return (
      <MembersListEmptyWrapper>
        <EmptyMessage title={t('chat.noMembers')} description={t('chat.tryADifferentSearchTerm')} />
      </MembersListEmptyWrapper>
    );
  };

  return (
    <List
      ref={list}
      testID="members-list"
      data={members}
      keyExtractor={({ community_member_id: id }) => `member-key-${id}`}
      style={{ backgroundColor: background.primary }}
      contentContainerStyle={{ flexGrow: 1, paddingBottom: bottom + ROOM_BELOW }}
      ListHeaderComponent={ListHeaderComponent}
      ListEmptyComponent={renderEmptyList()}
      isFetchingNextPage={isFetchingNextPage}
      refreshing={isRefetching}
      onRefresh={refetch && (() => void refetch())}
      onEndReached={loadMore}
      onEndReachedThreshold={0.5}
      renderItem={({ item: member }) => (
        <MemberListItem
          member={member}
          onPress={onPressMember ?? openProfile}
          isSelected={isSelected(member)}
          isDisabled={isDisabled(member)}
          selectable={selectable}
          hasToShowSelectBox={hasToShowSelectBox}
        />
      )}
    />
  );
}

export const MembersListEmptyWrapper = ({ children }: { children: ReactNode }) => (
  <View style={{ marginTop: 48 }}>{children}</View>
);
