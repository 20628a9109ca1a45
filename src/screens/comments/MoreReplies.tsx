import { Pressable, StyleSheet } from 'react-native';

import { Spinner } from '@/components/buttons/Spinner';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { t } from '@/i18n/translate';

type MoreRepliesProps = { isLoading: boolean; onPress: () => void };

export function MoreReplies({ isLoading, onPress }: MoreRepliesProps) {
  const { labels } = useTheme();
  return (
    <Pressable accessibilityRole="button" disabled={isLoading} onPress={onPress} style={styles.row}>
      {isLoading ? (
        <Spinner color={labels.tertiary} />
      ) : (
        <Display type="footnote-semibold" color={labels.tertiary} textAlign="left">
          {t('post.showMoreReplies')}
        </Display>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // Below the text of the replies.
  row: { minHeight: 44, justifyContent: 'center', alignItems: 'flex-start', paddingLeft: 90 },
});
