import { StyleSheet, View } from 'react-native';

import { PhotoProfile } from '@/components/avatars/PhotoProfile';
import { PhotoProfileWithAccountBottomSheet } from '@/components/avatars/PhotoProfileWithAccountBottomSheet';
import { RoundedButton, RoundedButtonVariants } from '@/components/buttons/RoundedButton';
import { BookmarkIcon } from '@/components/icons/BookmarkIcon';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import type { Comment } from '@/data/comments/records';
import { t } from '@/i18n/translate';
import { AuthorInfo } from '@/screens/members/author/AuthorInfo';
import { FlaggedContentHeader } from '@/screens/moderation/FlaggedContentHeader';
import { useModeration } from '@/screens/moderation/ModerationProvider';

import { CommentActions } from './CommentActions';
import { CommentBody } from './CommentBody';
import { CommentOptionsButton } from './CommentOptionsButton';

type CommentContentProps = {
  comment: Comment;
  /** In place of the author's name. */
  title?: string | null;
  timeLine: string;
  bodyLabel: string;
  isFlagged: boolean;
  isMarkedAsBookmarked: boolean;
  onPressOptions: () => void;
  /** Without it the row of actions is left out. */
  onLike?: () => void;
  /** Absent where no more comments are taken. */
  onReply?: () => void;
};

/** What comments and replies have in common. */
export function CommentContent({
  comment,
  title,
  timeLine,
  bodyLabel,
  isFlagged,
  isMarkedAsBookmarked,
  onPressOptions,
  onLike,
  onReply,
}: CommentContentProps) {
  const { labels } = useTheme();
  const { openModerationReview } = useModeration();
  const { author } = comment;
  return (
    <>
      {isMarkedAsBookmarked && (
        <View style={styles.bookmarked}>
          <BookmarkIcon size={14} color={labels.tertiary} fill={labels.tertiary} />
          <Display type="footnote-semibold" color={labels.tertiary}>
            {t('bookmarks.addedSuccess')}
          </Display>
        </View>
      )}
      {isFlagged && <FlaggedContentHeader />}
      <View style={styles.content}>
        {author?.id ? (
          <PhotoProfileWithAccountBottomSheet author={author} size="sm" />
        ) : (
          <PhotoProfile name={author?.name} source={{ uri: author?.avatar_url ?? '' }} size="sm" />
        )}
        <View style={styles.texts}>
          <View style={styles.author}>
            <View style={styles.authorInfo}>
              <AuthorInfo
                accessibilityLabel="Author Name"
                author={author}
                title={title ?? comment.author?.name}
                // A title in place of the author's name leads to no member.
                isTitlePressable={!title}
                headline={timeLine}
                shouldShowAuthorHeadline={false}
                shouldShowAvatar={false}
              />
            </View>
            <CommentOptionsButton onPress={onPressOptions} />
          </View>
          <View accessibilityLabel={bodyLabel}>
            <CommentBody
              // Players and pictures must not go on in the next comment that takes this row.
              key={comment.id}
              tiptap_body={comment.tiptap_body}
              body={comment.body}
            />
          </View>
          {onLike && <CommentActions comment={comment} onLike={onLike} onReply={onReply} />}
        </View>
      </View>
      {isFlagged && openModerationReview && (
        <RoundedButton
          title={t('moderation.review')}
          variant={RoundedButtonVariants.highlight}
          isFullWidth={false}
          onPress={() => openModerationReview({ comment })}
          style={styles.review}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  bookmarked: { flexDirection: 'row', alignItems: 'center', gap: 6, marginBottom: 12 },
  content: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  texts: { flex: 1, gap: 2 },
  author: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  authorInfo: { flex: 1 },
  // Below the text, past the picture.
  review: { alignSelf: 'flex-start', marginLeft: 40, marginTop: 8 },
});
