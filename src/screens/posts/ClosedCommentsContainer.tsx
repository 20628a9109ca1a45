/*
 * Draws a rounded banner with a lock and a translated line about closed comments. It doesn't look
 * at the post itself; PostHead shows it when is_comments_closed is set.
 */
import { StyleSheet, View } from 'react-native';

import { LockIcon } from '@/components/icons/LockIcon';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { t } from '@/i18n/translate';

export function ClosedCommentsContainer() {
  const { background, labels } = useTheme();
  return (
    <View style={[styles.banner, { backgroundColor: background.tertiary }]}>
      <LockIcon color={labels.secondary} />
      <Display color={labels.secondary} textAlign="left">
        {t('post.commentsClosed')}
      </Display>
    </View>
  );
}

/**
 * A minimum height rather than a fixed one lets the banner grow when a translation wraps.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
    minHeight: 48,
    marginHorizontal: 20,
    marginBottom: 16,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 8,
  },
});
