import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';

import { Button, ButtonVariants } from '@/components/buttons/Button';
import { useHaptics } from '@/components/sheets/useHaptics';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import type { Comment } from '@/data/comments/records';
import { t } from '@/i18n/translate';
import type { AppNavigation } from '@/routes/routes';

type CommentActionsProps = {
  comment: Comment;
  onLike: () => void;
  onReply?: () => void;
};

/** Like and reply, and how many liked it. */
export function CommentActions({ comment, onLike, onReply }: CommentActionsProps) {
  const { labels } = useTheme();
  const haptics = useHaptics();
  const isLiked = Boolean(comment.is_liked);
  return (
    <View style={styles.row}>
      <View style={styles.buttons}>
        <Button
          {...plain}
          accessibilityLabel={isLiked ? 'Unlike Comment' : 'Like Comment'}
          onPress={() => {
            onLike();
            haptics.rigid();
          }}
        >
          <Display
            type={isLiked ? 'footnote-medium' : 'footnote'}
            color={isLiked ? labels.primary : labels.tertiary}
          >
            {isLiked ? t('post.liked') : t('post.like')}
          </Display>
        </Button>
        {onReply && (
          <Button
            {...plain}
            accessibilityLabel="Reply"
            onPress={() => {
              onReply();
              haptics.rigid();
            }}
          >
            <Display type="footnote" color={labels.tertiary}>
              {t('post.reply')}
            </Display>
          </Button>
        )}
      </View>
      <LikesCount comment={comment} />
    </View>
  );
}

/** Leads to those who liked the comment. */
function LikesCount({ comment: { id, user_likes_count: count = 0 } }: { comment: Comment }) {
  const navigation = useNavigation<AppNavigation>();
  if (!(count > 0)) return null;
  const text = `${count} ${t(count === 1 ? 'post.like' : 'post.likes').toLowerCase()}`;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={text}
      onPress={() =>
        navigation.push('LikedByScreen', {
          contentId: String(id),
          contentType: 'comment',
          firstThreeMembers: [],
          totalCount: count,
        })
      }
      style={styles.count}
    >
      <Display type="subhead" accessibilityLabel="Total Likes">
        {text}
      </Display>
    </Pressable>
  );
}

const plain = {
  variant: ButtonVariants.plain,
  noPadding: true,
  hasFlexibleWidth: true,
  justifyContent: 'flex-start',
} as const;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
  },
  buttons: { flexDirection: 'row', gap: 16 },
  count: { height: 34, justifyContent: 'center' },
});
