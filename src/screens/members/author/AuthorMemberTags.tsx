import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import type { Author } from '@/data/posts/records';

import { getShownTags } from './getShownTags';
import { MemberTag } from './MemberTag';

type AuthorMemberTagsProps = {
  author: Pick<Author, 'roles' | 'member_tags'>;
  /** The screen on which the tags stand: members choose where each tag shows. */
  routeName: string;
};

/** The first tag of an author, and how many there are besides. */
export function AuthorMemberTags({ author, routeName }: AuthorMemberTagsProps) {
  const { labels } = useTheme();
  const [first, second, ...others] = getShownTags(author, routeName);
  if (!first) return null;
  return (
    <View style={styles.tags}>
      <MemberTag tag={first} size="sm" />
      {second && (
        // Beside a long name the first tag gives way, not the number.
        <View>
          <MemberTag
            tag={{
              id: 2,
              name: `+${others.length + 1}`,
              emoji: second.emoji,
              color: labels.tertiary,
              display_format: 'label',
              is_public: true,
            }}
            size="sm"
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', alignItems: 'center', gap: 8, flexShrink: 1 },
});
