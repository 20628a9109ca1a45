/*
 * Stacks the content of a post or an event, the action buttons, the comment count and the notice
 * about closed comments. The presence of event_setting_attributes decides between the two kinds of
 * content. It holds no state of its own: commenting is passed in by the screen, and liking comes
 * from useRowActions.
 */
import { StyleSheet, View } from 'react-native';

import { ItemSeparatorComponent } from '@/components/stacks/ItemSeparatorComponent';
import { useTheme } from '@/components/theme/useTheme';
import { Label, LabelTypes } from '@/components/typography/Label';
import type { Post } from '@/data/posts/records';
import { t } from '@/i18n/translate';

import { PostActions } from './actions/PostActions';
import { useRowActions } from './actions/useRowActions';
import { ClosedCommentsContainer } from './ClosedCommentsContainer';
import { EventDetailsContent } from './event/EventDetailsContent';
import type { ConfirmationSheetRef } from './event/useAttendance';
import { PostDetailsContent } from './PostDetailsContent';

type PostHeadProps = {
  post: Post;
  /**
   * Used by events only; the sheet it refers to is drawn by PostDetailsScreen.
   */
  bottomSheetRef: ConfirmationSheetRef;
  onComment: () => void;
};

/** All that stands above the comments of a post. */
export function PostHead({ post, bottomSheetRef, onComment }: PostHeadProps) {
  const { labels } = useTheme();
  const { onLike } = useRowActions(post);
  // Count and notice depend on separate flags, so a post whose comments are enabled but closed
  // shows both. A missing count reads as 0.
  return (
    <View>
      {post.event_setting_attributes ? (
        <EventDetailsContent post={post} bottomSheetRef={bottomSheetRef} />
      ) : (
        <PostDetailsContent post={post} />
      )}
      <View style={styles.actions}>
        <PostActions post={post} shouldShowFollowButton onComment={onComment} onLike={onLike} />
        <ItemSeparatorComponent marginHorizontal={0} />
      </View>
      {post.is_comments_enabled && (
        <View style={styles.count}>
          <Label
            type={LabelTypes.MdBold}
            color={labels.primary}
            textAlign="left"
            accessibilityLabel="Comments Number"
          >
            {t('post.comments', { count: post.comment_count ?? 0 })}
          </Label>
        </View>
      )}
      {post.is_comments_closed && <ClosedCommentsContainer />}
    </View>
  );
}

const styles = StyleSheet.create({
  actions: { gap: 16, marginTop: 16, paddingHorizontal: 20 },
  count: { paddingVertical: 16, paddingHorizontal: 20 },
});
