import { useNavigation } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { usePullToRefresh } from '@/api/query/usePullToRefresh';
import { PhotoProfile } from '@/components/avatars/PhotoProfile';
import { Pressable } from '@/components/buttons/Pressable';
import { List } from '@/components/lists/List';
import type { ListQuery } from '@/components/lists/ListEnd';
import { Skeleton } from '@/components/skeleton/Skeleton';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import type { ListedMember } from '@/data/members/records';
import type { AppNavigation } from '@/routes/routes';

type ReactionListTemplateProps = {
  memberList: ListedMember[];
  isLoading: boolean;
  query: ListQuery;
  emptyComponent?: ReactElement;
};

/** The members behind a count: who liked, voted or reacted. */
export function ReactionListTemplate({
  memberList,
  isLoading,
  query,
  emptyComponent,
}: ReactionListTemplateProps) {
  const { background } = useTheme();
  const isEmptyMessageShown = memberList.length === 0 && !isLoading && emptyComponent;

  return (
    <List
      testID="members-list"
      data={memberList}
      style={{ backgroundColor: background.primary }}
      contentContainerStyle={isEmptyMessageShown ? styles.message : styles.rows}
      ListEmptyComponent={isLoading ? ReactionListSkeleton : emptyComponent}
      query={query}
      onEndReachedThreshold={0.5}
      {...usePullToRefresh(query.refetch)}
      renderItem={({ item, index }) => (
        <MemberRow member={item} testID={`member-list-item-${index}`} />
      )}
    />
  );
}

function MemberRow({ member, testID }: { member: ListedMember; testID: string }) {
  const navigation = useNavigation<AppNavigation>();
  const { labels } = useTheme();
  const { community_member_id: id, name, avatar_url } = member;
  const open = () => navigation.push('MemberScreen', { memberId: String(id) });
  return (
    <Pressable
      testID={testID}
      accessibilityLabel={name}
      onPress={id ? open : undefined}
      style={styles.row}
    >
      <PhotoProfile name={name} source={{ uri: avatar_url ?? '' }} />
      <View style={styles.name}>
        <Display type="subhead-semibold" color={labels.primary} textAlign="left" numberOfLines={1}>
          {name}
        </Display>
      </View>
    </Pressable>
  );
}

const PLACEHOLDERS = Array.from({ length: 10 }, (_, index) => index);

const ReactionListSkeleton = () => (
  <View>
    {PLACEHOLDERS.map((index) => (
      <View key={index} style={styles.row}>
        <Skeleton.Shape size={34} borderRadius={17} shouldAddMargin={false} />
        <Skeleton.Row width="30%" height={16} shouldAddMargin={false} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  rows: { paddingVertical: 16 },
  message: { justifyContent: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 20,
    paddingVertical: 6,
  },
  name: { flex: 1 },
});
