/*
 * Draws a highlighted banner with the number of reports on a post and a button that calls
 * `onReview`. It checks neither the count nor the reader's role: PostAndEventDetailsBody does both
 * before it renders the banner.
 */
import { StyleSheet, View } from 'react-native';

import { RoundedButton, RoundedButtonVariants } from '@/components/buttons/RoundedButton';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { t } from '@/i18n/translate';
import { FlaggedContentHeader } from '@/screens/moderation/FlaggedContentHeader';

/** Tells moderators that members have reported a post. */
export function FlaggedBanner({ count, onReview }: { count: number; onReview: () => void }) {
  const { highlight, labels } = useTheme();
  // The count is a Display inside another, so it runs on in the same line of text. A count of 1
  // picks the singular key, and 3 the plural one.
  return (
    <View style={[styles.banner, { backgroundColor: highlight.primary }]}>
      <FlaggedContentHeader />
      <View style={styles.indented}>
        <Display type="subhead" color={labels.primary} textAlign="left">
          {t('moderation.postHasBeenFlaggedWith')}
          <Display type="subhead-semibold" color={labels.primary}>
            {t(count === 1 ? 'moderation.XNewReport' : 'moderation.XNewReports', { count })}
          </Display>
        </Display>
        <RoundedButton
          title={t('moderation.review')}
          variant={RoundedButtonVariants.highlight}
          isFullWidth={false}
          onPress={onReview}
          style={styles.button}
        />
      </View>
    </View>
  );
}

/**
 * alignSelf keeps the button at the left edge of the indented column instead of stretching across
 * it.
 */
const styles = StyleSheet.create({
  banner: { width: '100%', padding: 16, borderRadius: 8, marginBottom: 8 },
  indented: { paddingLeft: 24, gap: 12 },
  button: { alignSelf: 'flex-start' },
});
