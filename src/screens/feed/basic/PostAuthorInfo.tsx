/*
 * Draws the author's avatar, name, tags and headline with the age of the post, all as one button
 * that opens the author's profile. Author and date come from the post, and useOpenAuthor supplies
 * the press handler. Nothing is drawn for a post that hides its meta info or has no author.
 */
import { StyleSheet, View } from 'react-native';

import { PhotoProfile } from '@/components/avatars/PhotoProfile';
import { Pressable } from '@/components/buttons/Pressable';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import type { Post } from '@/data/posts/records';
import { getTimeDistanceFromNowStrict } from '@/i18n/dates';
import { useAsOfNow } from '@/i18n/now';
import { useScreenName } from '@/richText/view/screenName';
import { AuthorMemberTags } from '@/screens/members/author/AuthorMemberTags';

import { useOpenAuthor } from '../useOpenAuthor';

/** Who wrote the post, and when. */
export function PostAuthorInfo({ post }: { post: Post }) {
  // The hooks stand before the early return because React needs the same hooks in each render,
  // even when this row goes from a post with an author to one without.
  const { labels } = useTheme();
  const routeName = useScreenName();
  // Without a community_member_id the handler does nothing, so the row can still be pressed but
  // leads nowhere.
  const openAuthor = useOpenAuthor(post);
  const { author, created_at, hide_meta_info } = post;
  // The age is handed over as a function, so useAsOfNow decides when it is worked out.
  const age = useAsOfNow(() => getTimeDistanceFromNowStrict(created_at, true));
  if (hide_meta_info || !author) return null;

  return (
    <Pressable style={styles.row} onPress={openAuthor}>
      <PhotoProfile name={author.name} source={{ uri: author.avatar_url ?? '' }} size="md" />
      <View style={styles.column}>
        <View style={styles.line}>
          <Display
            type="footnote-medium"
            color={labels.primary}
            numberOfLines={1}
            style={styles.name}
          >
            {author.name}
          </Display>
          <AuthorMemberTags author={author} routeName={routeName} />
        </View>
        <View style={styles.line}>
          {author.headline ? (
            <>
              <Display type="footnote" numberOfLines={1} style={styles.headline}>
                {author.headline}
              </Display>
              <Display type="footnote">{' • '}</Display>
            </>
          ) : null}
          <Display type="footnote" numberOfLines={1} style={styles.age}>
            {age}
          </Display>
        </View>
      </View>
    </Pressable>
  );
}

/**
 * A long headline gives way and is cut at 60% of the line, while the age does not shrink and stays
 * readable behind it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  column: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center' },
  name: { maxWidth: '70%', marginRight: 6 },
  headline: { flexShrink: 1, maxWidth: '60%' },
  age: { flexShrink: 0 },
});
