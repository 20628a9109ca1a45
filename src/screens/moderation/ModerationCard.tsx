import { StyleSheet, View } from 'react-native';

import { PhotoProfile } from '@/components/avatars/PhotoProfile';
import { PhotoProfileWithAccountBottomSheet } from '@/components/avatars/PhotoProfileWithAccountBottomSheet';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import type { FlaggedContent } from '@/data/moderation/records';
import { getTimeDistanceFromNowStrict } from '@/i18n/dates';
import { useAsOfNow } from '@/i18n/now';
import { t, type TextKey } from '@/i18n/translate';

type ModerationCardProps = { flaggedContent: FlaggedContent; isLastItem: boolean };

const reasons: Record<string, TextKey | undefined> = {
  spam: 'moderation.reportedReasonType.spam',
  against_guidelines: 'moderation.reportedReasonType.againstGuidelines',
  incorrect_location: 'moderation.reportedReasonType.incorrectLocation',
  harassment: 'moderation.reportedReasonType.harassment',
  automatically_flagged_for_approval:
    'moderation.reportedReasonType.automaticallyFlaggedForApproval',
};

/** One report: by whom, why and when. */
export function ModerationCard({ flaggedContent, isLastItem }: ModerationCardProps) {
  const { border, labels } = useTheme();
  const { reporter, reported_at, reported_reason_type, reported_reason_body } = flaggedContent;
  const isAutomatic = reported_reason_type === 'automatically_flagged_for_approval';
  const age = useAsOfNow(() => getTimeDistanceFromNowStrict(reported_at, true));
  const reason = reasons[reported_reason_type] ?? 'moderation.reportedReasonType.other';

  return (
    <View style={[styles.card, !isLastItem && [styles.separated, { borderColor: border.primary }]]}>
      <View style={styles.header}>
        {!isAutomatic && <Reporter reporter={reporter} />}
        <View style={styles.text}>
          {reporter?.name ? (
            <Display type="footnote-semibold" color={labels.primary} textAlign="left">
              {reporter.name}
            </Display>
          ) : null}
          <Display type="footnote" color={labels.tertiary} textAlign="left">
            {t('moderation.reportedFor')}
            <Display type="footnote-semibold" color={labels.tertiary}>
              {t(reason)}
            </Display>
            {` · ${age}`}
          </Display>
        </View>
      </View>
      {reported_reason_body ? (
        <Display type="footnote" textAlign="left">
          {reported_reason_body}
        </Display>
      ) : null}
    </View>
  );
}

const Reporter = ({ reporter }: Pick<FlaggedContent, 'reporter'>) =>
  reporter?.id ? (
    <PhotoProfileWithAccountBottomSheet author={reporter} size="sm" />
  ) : (
    <PhotoProfile name={reporter?.name} source={{ uri: reporter?.avatar_url ?? '' }} size="sm" />
  );

const styles = StyleSheet.create({
  card: { marginHorizontal: 20, paddingVertical: 16, gap: 12 },
  separated: { borderBottomWidth: 1 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1, gap: 2 },
});
