import { useEffect, useRef } from 'react';

import { useAskFirst } from '@/components/sheets/useAskFirst';
import type { Reported } from '@/data/moderation/cache';
import { useApproveFlaggedContent, useRejectFlaggedContent } from '@/data/moderation/mutations';
import type { FlaggedContent } from '@/data/moderation/records';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';
import { navigateTo, toNotifications } from '@/routes/navigateTo';
import type { AppNavigation } from '@/routes/routes';
import { whenInFront } from '@/routes/whenInFront';

export type DecisionOptions = Reported & {
  /** Of the screen that shows what was reported. */
  navigation: AppNavigation;
  /** Both decisions then lead to the notifications: there is nothing left to see. */
  isComingFromSingleCommentScreen: boolean;
  closeReview: () => void;
};

/** Keeps or removes what was reported. After a refusal the review stays, with the reports asked for anew. */
export function useDecision(
  { post, comment, navigation, isComingFromSingleCommentScreen, closeReview }: DecisionOptions,
  [report]: FlaggedContent[],
  refetchReports: () => Promise<unknown>,
) {
  const askFirst = useAskFirst();
  const { approveFlaggedContent, isLoading: isKeeping } = useApproveFlaggedContent();
  const { rejectFlaggedContent, isLoading: isRemoving } = useRejectFlaggedContent();

  // When the review was closed meanwhile, nothing else opens.
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  const leave = (shouldShowNotifications: boolean) => {
    if (!isOpen.current) return;
    if (shouldShowNotifications) navigateTo(navigation, toNotifications());
    closeReview();
  };

  /** Gives whether it was done. The member has been told of a refusal. */
  const decide = async (send: typeof approveFlaggedContent) => {
    // The server settles all reports of the same content with the first one.
    if (!report) return false;
    try {
      await send({ flaggedContentId: report.id, post, comment });
      return true;
    } catch {
      void refetchReports();
      return false;
    }
  };
  const removeNow = async () => {
    if (!(await decide(rejectFlaggedContent))) return;
    showToast(t(post ? 'moderation.postHasBeenRemoved' : 'moderation.commentHasBeenRemoved'));
    // Closes the screen of what is gone.
    if (post || isComingFromSingleCommentScreen) whenInFront(navigation, navigation.goBack);
    leave(true);
  };
  return {
    isKeeping,
    isRemoving,
    async keep() {
      if (!(await decide(approveFlaggedContent))) return;
      showToast(t(post ? 'moderation.postHasBeenApproved' : 'moderation.commentHasBeenApproved'));
      leave(isComingFromSingleCommentScreen);
    },
    remove() {
      const question = post
        ? { title: t('post.actions.deleteConfirmation'), action: t('post.actions.delete') }
        : {
            message: t('post.actions.deleteCommentDescription'),
            action: t('post.actions.deleteComment'),
          };
      askFirst(question, () => void removeNow());
    },
  };
}
