import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { keepFieldFocused } from '@/components/buttons/keepFieldFocused';
import { CloseSmIcon } from '@/components/icons/CloseSmIcon';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { t } from '@/i18n/translate';

/** Says above the composer that it holds a message of before, and leads back to the new one. */
export function EditNotice({ onCancel }: { onCancel: () => void }) {
  const { border, labels } = useTheme();
  return (
    <View {...keepFieldFocused} style={[styles.line, { borderColor: border.primary }]}>
      <Display type="footnote-semibold" color={labels.tertiary} textAlign="left">
        {t('chatThread.edit')}
      </Display>
      <TouchableOpacity
        accessibilityLabel={t('chatThread.cancel')}
        accessibilityRole="button"
        hitSlop={8}
        onPress={onCancel}
        style={styles.button}
      >
        <CloseSmIcon size={20} color={labels.tertiary} />
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 16,
    borderTopWidth: 1,
  },
  button: { paddingVertical: 8, paddingHorizontal: 16 },
});
