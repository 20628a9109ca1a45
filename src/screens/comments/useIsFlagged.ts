import type { Comment } from '@/data/comments/records';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';

/** Only those who decide about reports see that there are any. */
export function useIsFlagged({ unresolved_flagged_reports_count: reports = 0 }: Comment) {
  const { currentCommunityMember } = useCommunityMemberContext();
  const { admin, moderator } = currentCommunityMember?.roles ?? {};
  return reports > 0 && Boolean(admin || moderator);
}
