import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { RoundedButton, RoundedButtonVariants } from '@/components/buttons/RoundedButton';
import { RetryView } from '@/components/containers/RetryView';
import { Title } from '@/components/typography/Title';
import type { Comment } from '@/data/comments/records';
import { useApproveFlaggedContent, useRejectFlaggedContent } from '@/data/moderation/mutations';
import { useGetFlaggedContents } from '@/data/moderation/queries';
import type { FlaggedContent } from '@/data/moderation/records';
import type { Post } from '@/data/posts/records';
import { showToast } from '@/device/toast/showToast';
import { t, type TextKey } from '@/i18n/translate';
import { navigateTo, toNotifications } from '@/routes/navigateTo';

import { ModerationCard } from './ModerationCard';
import { ModerationContextSkeleton } from './ModerationContextSkeleton';

/** A reply is a comment here, too. */
export type Reviewed = { post?: Post; comment?: Comment };

type ReviewProps = Reviewed & {
  isComingFromSingleCommentScreen: boolean;
  onDecided: () => void;
};

/** The reports on a post or a comment, and the decision on all of them. */
export function Review({ post, comment, isComingFromSingleCommentScreen, onDecided }: ReviewProps) {
  const insets = useSafeAreaInsets();
  const navigation = useNavigation();
  const { flaggedContents, isLoading, hasFailed, refetch } = useGetFlaggedContents({
    postId: post?.id,
    commentId: comment?.id,
  });
  const { approveFlaggedContent, isLoading: isKeeping } = useApproveFlaggedContent();
  const { rejectFlaggedContent, isLoading: isRemoving } = useRejectFlaggedContent();
  if (isLoading) return <ModerationContextSkeleton />;

  /** Sends a decision and gives whether it was taken. Of a refusal the member has heard by then. */
  const decide = async (send: typeof approveFlaggedContent, done: TextKey, failed: TextKey) => {
    // The server settles all reports of the same content with the first one.
    const [report] = flaggedContents;
    if (!report) {
      showToast(t(failed));
      return false;
    }
    const isDone = await send({ flaggedContentId: report.id, post, comment }).then(
      () => true,
      () => false,
    );
    if (isDone) showToast(t(done));
    return isDone;
  };
  const keep = async () => {
    await decide(
      approveFlaggedContent,
      post ? 'moderation.postHasBeenApproved' : 'moderation.commentHasBeenApproved',
      'moderation.errorApprovingFlaggedContent',
    );
    if (isComingFromSingleCommentScreen) navigateTo(navigation, toNotifications());
    onDecided();
  };
  const remove = async () => {
    const isRemoved = await decide(
      rejectFlaggedContent,
      post ? 'moderation.postHasBeenRemoved' : 'moderation.commentHasBeenRemoved',
      'moderation.errorRemovingFlaggedContent',
    );
    // The screen of the removed content closes, or the member would find it again on coming back to
    // this tab.
    if (isRemoved && (post || isComingFromSingleCommentScreen)) navigation.goBack();
    navigateTo(navigation, toNotifications());
    onDecided();
  };

  return (
    <>
      <View style={styles.title}>
        <Title type="tertiary" textAlign="left">
          {t('moderation.reviewPost')}
        </Title>
      </View>
      <BottomSheetFlatList
        data={flaggedContents}
        keyExtractor={({ id }: FlaggedContent) => String(id)}
        showsVerticalScrollIndicator={false}
        ListEmptyComponent={hasFailed ? <RetryView onRetry={() => void refetch()} /> : null}
        renderItem={({ item }: { item: FlaggedContent }) => (
          <ModerationCard
            flaggedContent={item}
            isLastItem={item.id === flaggedContents.at(-1)?.id}
          />
        )}
      />
      <View style={[styles.buttons, { paddingBottom: insets.bottom + 16 }]}>
        <RoundedButton
          title={t('moderation.keep')}
          variant={RoundedButtonVariants.translucent}
          isLoading={isKeeping}
          isDisabled={isRemoving}
          onPress={() => void keep()}
          style={styles.button}
        />
        <RoundedButton
          title={t('moderation.remove')}
          variant={RoundedButtonVariants.danger}
          isLoading={isRemoving}
          isDisabled={isKeeping}
          onPress={() => void remove()}
          style={styles.button}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: 20, paddingVertical: 12 },
  buttons: { flexDirection: 'row', gap: 12, paddingHorizontal: 20, paddingTop: 12 },
  button: { flex: 1 },
});
