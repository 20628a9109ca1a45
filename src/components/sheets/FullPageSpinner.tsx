import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { t } from '@/i18n/translate';

import { Spinner } from '../buttons/Spinner';
import { DefaultModal } from './DefaultModal';

/** Blocks the screen while an action runs that must not be repeated, such as posting. */
export function FullPageSpinner({ isOpen }: { isOpen: boolean }) {
  const { background } = useTheme();
  return (
    <DefaultModal title={t('controls.loading')} isOpen={isOpen} animationIn="fade">
      <View style={styles.backdrop}>
        <View style={[styles.box, { backgroundColor: background.secondary }]}>
          <Spinner size="large" />
        </View>
      </View>
    </DefaultModal>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  box: { padding: 20, borderRadius: 10, opacity: 0.9 },
});
