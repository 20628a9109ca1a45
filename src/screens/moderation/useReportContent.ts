import { useCustomActionSheet } from '@/components/sheets/useCustomActionSheet';
import { useReportContentApi } from '@/data/moderation/mutations';
import { REPORT_REASON_TYPES, type ReportReason } from '@/data/moderation/records';
import { useCommunityId } from '@/data/session/useCommunityId';
import { showAlert } from '@/device/alert/alert';
import { t } from '@/i18n/translate';

const REASONS = Object.keys(REPORT_REASON_TYPES) as ReportReason[];

type Content = { contentId: number; contentType: 'Post' | 'Comment' };

/** Asks for the reason and reports a post or a comment to the administrators. */
export function useReportContent() {
  const communityId = useCommunityId();
  const { showActionSheet } = useCustomActionSheet();
  const { reportContent } = useReportContentApi();

  const report = (content: Content, reason: ReportReason) =>
    reportContent({ ...content, communityId, reason }).then(
      () => showAlert(t('reportContent.title'), t('reportContent.success')),
      () => {}, // The mutation has told the member.
    );

  return (content: Content) => {
    // The administrators read the reasons as they stand, so they aren't translated.
    const options = [...REASONS, 'Cancel'];
    showActionSheet({ options, cancelButtonIndex: REASONS.length }, (index = REASONS.length) => {
      const reason = REASONS[index];
      if (reason) void report(content, reason);
    });
  };
}
