import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import { Spinner } from '@/components/buttons/Spinner';
import { useTheme } from '@/components/theme/useTheme';
import { t } from '@/i18n/translate';

type PostFormProps = {
  isSending: boolean;
  children: ReactNode;
};

/**
 * What stands below the header of a post's form. It rests while the post is on its way; whoever
 * doesn't want to wait leaves with the phone's own Back.
 */
export function PostForm({ isSending, children }: PostFormProps) {
  const { background } = useTheme();
  return (
    <View style={styles.form}>
      <View aria-hidden={isSending} style={styles.form}>
        {children}
      </View>
      {isSending && (
        // Most answers come before anybody has to be told to wait.
        <Animated.View entering={FadeIn.delay(300)} style={styles.cover}>
          <View
            style={[StyleSheet.absoluteFill, styles.veil, { backgroundColor: background.primary }]}
          />
          <View accessible role="status" accessibilityLabel={t('controls.loading')}>
            <Spinner size="large" />
          </View>
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { flex: 1 },
  cover: {
    ...StyleSheet.absoluteFill,
    // Above the suggestions, too.
    zIndex: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  veil: { opacity: 0.7 },
});
