import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import type { Comment } from '@/data/comments/records';
import { getTimeDistanceFromNowStrict } from '@/i18n/dates';
import { useAsOfNow } from '@/i18n/now';
import { CardHighlight } from '@/screens/shared/CardHighlight';

import { CommentContent } from './CommentContent';
import { useIsFlagged } from './useIsFlagged';

type ReplyCardProps = {
  reply: Comment;
  onPressOptions: () => void;
  onLike: () => void;
  onReply?: () => void;
  /** For a while, when the member has come for this reply. */
  shouldHighlight?: boolean;
};

export function ReplyCard({ reply, shouldHighlight = false, ...actions }: ReplyCardProps) {
  const { background, highlight } = useTheme();
  const isFlagged = useIsFlagged(reply);
  const isBookmarked = Boolean(reply.bookmark_id);
  const time = useAsOfNow(() => getTimeDistanceFromNowStrict(reply.created_at, true));
  const headline = reply.author?.headline;
  const backgroundColor = isFlagged
    ? highlight.primary
    : isBookmarked
      ? background.secondary
      : background.primary;
  return (
    <View accessibilityLabel="Reply Card" style={[styles.card, { backgroundColor }]}>
      {shouldHighlight && <CardHighlight />}
      <CommentContent
        {...actions}
        comment={reply}
        timeLine={headline ? `${headline}\u00a0·\u00a0${time}` : time}
        bodyLabel="Reply Body"
        isFlagged={isFlagged}
        isMarkedAsBookmarked={isBookmarked}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginLeft: 30, paddingHorizontal: 20, paddingVertical: 10 },
});
