/*
 * Draws the header above a single comment: the author and age of the post, its title, and two ways
 * to the whole post. The button and the "view all" text share one callback, so both lead to the
 * same place. The author row is left out when the post hides its meta info.
 */
import { StyleSheet, View } from 'react-native';

import {
  RoundedButton,
  RoundedButtonSizes,
  RoundedButtonVariants,
} from '@/components/buttons/RoundedButton';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Title } from '@/components/typography/Title';
import type { Post } from '@/data/posts/records';
import { getTimeDistanceFromNow } from '@/i18n/dates';
import { useAsOfNow } from '@/i18n/now';
import { t } from '@/i18n/translate';
import { AuthorInfo } from '@/screens/members/author/AuthorInfo';

type CommentedPostProps = { post: Post; onOpen: () => void };

/** Tells above a single comment which post it is about. */
export function CommentedPost({ post, onOpen }: CommentedPostProps) {
  const { background, border, labels } = useTheme();
  // Read through useAsOfNow because the age depends on the clock and not only on the post.
  const age = useAsOfNow(() => getTimeDistanceFromNow(post.created_at));
  // The age is joined to the word after it by a non-breaking space, so a line can't end between
  // them. The title falls back to display_title when the name is missing or empty.
  return (
    <View style={styles.header}>
      {!post.hide_meta_info && (
        <AuthorInfo
          author={post.author}
          avatarUrl={post.author?.avatar_url}
          title={post.author?.name}
          headline={`${age}\u00a0${t('post.ago')}`}
        />
      )}
      <Title type="secondary" color={labels.primary} textAlign="left">
        {post.name || post.display_title}
      </Title>
      <RoundedButton
        title={t('post.viewFullPost')}
        size={RoundedButtonSizes.small}
        variant={RoundedButtonVariants.secondary}
        onPress={onOpen}
        style={styles.button}
      />
      <View style={[styles.divider, { backgroundColor: border.primary }]} />
      <View style={styles.row}>
        <Title type="tertiary" color={labels.primary} textAlign="left" style={styles.title}>
          {t('post.viewingSingleComment')}
        </Title>
        <Display color={background.brand} onPress={onOpen}>
          {t('post.viewAll')}
        </Display>
      </View>
    </View>
  );
}

/**
 * The title's flex takes up the width that is left in its row, which pushes "view all" to the far
 * edge and lets a long translation wrap.
 */
const styles = StyleSheet.create({
  header: { paddingTop: 20, paddingHorizontal: 20, paddingBottom: 8, gap: 16 },
  button: { alignSelf: 'flex-start', minWidth: 120 },
  divider: { height: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
});
