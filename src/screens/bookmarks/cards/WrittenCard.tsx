import { StyleSheet, View } from 'react-native';

import { PhotoProfile } from '@/components/avatars/PhotoProfile';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import type { BookmarkedComment, BookmarkedMessage } from '@/data/bookmarks/records';
import { getTimeDistanceFromNow } from '@/i18n/dates';
import { useAsOfNow } from '@/i18n/now';
import { AuthorInfo } from '@/screens/members/author/AuthorInfo';

import { getAttachmentText } from './bodyText';

type WrittenCardProps = { record: BookmarkedComment | BookmarkedMessage; body?: string | null };

/** Who wrote a comment or a message, when, and what. */
export function WrittenCard({ record, body }: WrittenCardProps) {
  const { labels } = useTheme();
  const { name, avatar_url } = record.author ?? {};
  const age = useAsOfNow(() => getTimeDistanceFromNow(record.created_at, true));
  return (
    <View style={styles.row}>
      <PhotoProfile size="sm" name={name} source={{ uri: avatar_url ?? '' }} />
      <View style={styles.column}>
        <AuthorInfo title={name ?? ''} headline={age} shouldShowAvatar={false} />
        <Display color={labels.primary} textAlign="left" numberOfLines={3} ellipsizeMode="tail">
          {(body === undefined ? record.body : body) || getAttachmentText(record.attachment_count)}
        </Display>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  column: { flex: 1, gap: 4 },
});
