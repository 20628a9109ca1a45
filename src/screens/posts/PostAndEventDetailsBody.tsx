/*
 * Puts the report banner above the body of a post and keeps the sheet for the post's own HTML
 * beside them. The button in the body stores the post's id, and the sheet is open while that id
 * matches the post on display.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Post } from '@/data/posts/records';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { CustomHtmlBottomSheet } from '@/screens/customPages/html/CustomHtmlBottomSheet';
import { useModeration } from '@/screens/moderation/ModerationProvider';

import { FlaggedBanner } from './FlaggedBanner';
import { PostBodyRenderer } from './PostBodyRenderer';

/** The body of a post or an event, with what only its details show. */
export function PostAndEventDetailsBody({ post }: { post: Post }) {
  const { openModerationReview } = useModeration();
  const { currentCommunityMember } = useCommunityMemberContext();
  // Without a member or roles both flags are undefined, so the banner stays hidden.
  const { admin, moderator } = currentCommunityMember?.roles ?? {};
  // Another post's sheet is closed.
  const [openSheetOf, setOpenSheetOf] = useState<number>();

  // A missing count is taken as 0, which hides the banner from moderators too.
  const reportCount = post.unresolved_flagged_reports_count ?? 0;
  return (
    <>
      <View style={styles.body}>
        {reportCount > 0 && (admin || moderator) && (
          <FlaggedBanner count={reportCount} onReview={() => openModerationReview?.({ post })} />
        )}
        <PostBodyRenderer post={post} onPressSeeAttachment={() => setOpenSheetOf(post.id)} />
      </View>
      <CustomHtmlBottomSheet
        html={post.custom_html}
        isOpen={openSheetOf === post.id}
        onClose={() => setOpenSheetOf(undefined)}
      />
    </>
  );
}

const styles = StyleSheet.create({ body: { width: '100%' } });
