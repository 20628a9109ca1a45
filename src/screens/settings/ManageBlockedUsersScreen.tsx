import { FlatList, StyleSheet, View } from 'react-native';

import { PhotoProfile } from '@/components/avatars/PhotoProfile';
import { Button } from '@/components/buttons/Button';
import { column } from '@/components/containers/column';
import { Container } from '@/components/containers/Container';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { type BlockedUser, useBlockedUsersContext } from '@/data/members/BlockedUsersContext';
import { t } from '@/i18n/translate';

/** The members of all communities whose content this device leaves out. */
export function ManageBlockedUsersScreen() {
  const { blockedUsers, removeUserFromBlockedList } = useBlockedUsersContext();
  return (
    <Container>
      <FlatList
        data={blockedUsers}
        keyExtractor={(_user, index) => String(index)}
        renderItem={({ item }) => (
          <BlockedUserRow
            user={item}
            onPressBlock={() => removeUserFromBlockedList(item.communityMemberId)}
          />
        )}
        ListEmptyComponent={EmptyListMessage}
        style={styles.list}
        contentContainerStyle={[column, styles.rows]}
      />
    </Container>
  );
}

function BlockedUserRow({ user, onPressBlock }: { user: BlockedUser; onPressBlock: () => void }) {
  const { labels } = useTheme();
  return (
    <View style={styles.row}>
      <PhotoProfile name={user.name} source={{ uri: user.avatarUrl }} />
      <View style={styles.name}>
        <Display color={labels.primary} textAlign="left" numberOfLines={1}>
          {user.name}
        </Display>
      </View>
      <Button title="Unblock" hasFlexibleWidth style={styles.button} onPress={onPressBlock} />
    </View>
  );
}

function EmptyListMessage() {
  return (
    <View style={{ padding: 16 }}>
      <Display>{t('account.emptyList')}</Display>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { width: '100%' },
  rows: { gap: 12, paddingVertical: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flex: 1 },
  button: { maxWidth: 130 },
});
