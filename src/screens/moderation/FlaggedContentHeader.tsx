import { StyleSheet, View } from 'react-native';

import { FlagIcon } from '@/components/icons/FlagIcon';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { t } from '@/i18n/translate';

/** Stands above content that members have reported. */
export function FlaggedContentHeader() {
  const { labels } = useTheme();
  return (
    <View style={styles.row}>
      <FlagIcon size={12} color={labels.primary} />
      <Display type="subhead-semibold" color={labels.primary} textAlign="left">
        {t('moderation.flaggedForReview')}
      </Display>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 12 },
});
