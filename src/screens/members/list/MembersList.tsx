import { useNavigation, useScrollToTop } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { type ReactElement, type ReactNode, useRef } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { usePullToRefresh } from '@/api/query/usePullToRefresh';
import { List } from '@/components/lists/List';
import type { ListQuery } from '@/components/lists/ListEnd';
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
  query: ListQuery;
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
const getKey = ({ community_member_id: id }: ShownMember) => `member-key-${id}`;

export function MembersList<Member extends ShownMember>({
  members,
  isLoading = false,
  query,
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

  return (
    <List
      ref={list}
      testID="members-list"
      data={members}
      keyExtractor={getKey}
      style={{ backgroundColor: background.primary }}
      contentContainerStyle={{ paddingBottom: bottom + ROOM_BELOW }}
      ListHeaderComponent={ListHeaderComponent}
      ListEmptyComponent={
        isLoading ? (
          <MemberDirectoryTemplateSkeleton />
        ) : (
          <MembersListEmptyWrapper>
            <EmptyMessage
              title={t('chat.noMembers')}
              description={t('chat.tryADifferentSearchTerm')}
            />
          </MembersListEmptyWrapper>
        )
      }
      query={query}
      {...usePullToRefresh(query.refetch)}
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
