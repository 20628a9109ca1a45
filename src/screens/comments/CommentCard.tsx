import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import type { Comment } from '@/data/comments/records';
import { getTimeDistanceFromNowStrict } from '@/i18n/dates';
import { useAsOfNow } from '@/i18n/now';
import { t } from '@/i18n/translate';

import { CommentContent } from './CommentContent';
import { useIsFlagged } from './useIsFlagged';

type CommentCardProps = {
  comment: Comment;
  onPressOptions: () => void;
  onLike?: () => void;
  onReply?: () => void;
  /** In lists of comments on many posts the post's name stands in place of the author's. */
  shouldShowPostName?: boolean;
  shouldHideBookmarkLabel?: boolean;
};

/** A comment without its replies. */
export function CommentCard({
  comment,
  shouldShowPostName = false,
  shouldHideBookmarkLabel = false,
  ...actions
}: CommentCardProps) {
  const { background, highlight } = useTheme();
  const isFlagged = useIsFlagged(comment);
  const isMarkedAsBookmarked = Boolean(comment.bookmark_id) && !shouldHideBookmarkLabel;
  const distance = useAsOfNow(() => getTimeDistanceFromNowStrict(comment.created_at));
  const time = distance && `${distance}\u00a0${t('post.ago')}`;
  const headline = comment.author?.headline;
  return (
    <View
      accessibilityLabel="Comment Card"
      style={[
        styles.card,
        isMarkedAsBookmarked && { backgroundColor: background.tertiary },
        isFlagged && { backgroundColor: highlight.primary },
      ]}
    >
      <CommentContent
        {...actions}
        comment={comment}
        title={(shouldShowPostName && comment.post_name) || undefined}
        timeLine={headline ? `${headline}\u00a0•\u00a0${time}` : time}
        bodyLabel="Comment Body"
        isFlagged={isFlagged}
        isMarkedAsBookmarked={isMarkedAsBookmarked}
      />
    </View>
  );
}

const styles = StyleSheet.create({ card: { paddingHorizontal: 20, paddingVertical: 12 } });
