import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { ChevronRight } from '@/components/icons/ChevronRight';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import type { QuickSearchRecord } from '@/data/search/records';
import { t } from '@/i18n/translate';

import { Explanation } from './Explanation';

type PrivateAccessRowProps = { members: QuickSearchRecord[]; onPress: () => void };

/** A space brings all its members. */
const countMembers = (members: QuickSearchRecord[]) =>
  members.reduce(
    (sum, { type, attributes }) =>
      sum + (type === 'space' ? (attributes.space_members_count ?? 0) : 1),
    0,
  );

/** How many have been invited to a private live; leads to who they are. */
export function PrivateAccessRow({ members, onPress }: PrivateAccessRowProps) {
  const { labels } = useTheme();
  return (
    <Pressable onPress={onPress} style={styles.block}>
      <View style={styles.row}>
        <View style={styles.title}>
          <Display color={labels.primary} textAlign="left">
            {t('createLive.manageAccess')}
          </Display>
        </View>
        <Display type="subhead" color={labels.primary}>
          {t('createLive.accessMembers', { count: countMembers(members) })}
        </Display>
        <ChevronRight size={20} color={labels.primary} />
      </View>
      <Explanation>{t('createLive.privateAccessDescription')}</Explanation>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  block: { paddingBottom: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 12 },
  title: { flex: 1 },
});
