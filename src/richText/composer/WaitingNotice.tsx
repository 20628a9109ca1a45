import { StyleSheet, TouchableOpacity } from 'react-native';

import { keepFieldFocused } from '@/components/buttons/keepFieldFocused';
import { raiseShield } from '@/components/sheets/TapShield';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { exchange } from '@/data/drafts/changes';
import { changeDraft, useDraft } from '@/data/drafts/store';
import { t } from '@/i18n/translate';

/** Says that something else waits to be finished here, and changes places with it. */
export function WaitingNotice({ place }: { place: string }) {
  const { background, labels } = useTheme();
  const isWaiting = useDraft(place, ({ aside }) => aside.length > 0);
  if (!isWaiting) return null;
  return (
    <TouchableOpacity
      {...keepFieldFocused}
      accessibilityRole="button"
      onPress={() => {
        // The second tap of a double tap would change them back.
        raiseShield();
        changeDraft(place, exchange);
      }}
      style={[styles.line, { backgroundColor: background.secondary }]}
    >
      <Display type="footnote" color={labels.secondary} textAlign="left" style={styles.text}>
        {t('fixedInput.waiting')}
      </Display>
      <Display type="footnote-semibold" color={labels.primary}>
        {t('fixedInput.show')}
      </Display>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 44,
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  text: { flex: 1 },
});
