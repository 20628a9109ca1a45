import { StyleSheet, View } from 'react-native';

import { column } from '@/components/containers/column';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { t } from '@/i18n/translate';

import { getTextStart } from './getTextStart';

export const getUniqueNamesQuantity = (names: readonly string[]) => new Set(names).size;

/**
 * Says who is writing. A name may be given several times. The line has its room when it is empty, too:
 * the messages would move under a finger.
 */
export function TypingIndicator({ names = [] }: { names?: readonly string[] }) {
  const { labels } = useTheme();
  const [first, second] = new Set(names);
  const count = getUniqueNamesQuantity(names);
  const bold = (name: string | undefined) => (
    <Display type="subhead-semibold" color={labels.quaternary}>
      {name}
    </Display>
  );
  return (
    <View style={[styles.line, { paddingLeft: getTextStart() }]}>
      <Display
        type="subhead"
        color={labels.quaternary}
        textAlign="left"
        numberOfLines={1}
        accessibilityLabel={first && 'Typing indicator'}
      >
        {/* In browsers a plain blank has no height. */}
        {first ? bold(first) : '\u00a0'}
        {count === 1 && ` ${t('chat.isTyping')}`}
        {count === 2 && (
          <>
            {` ${t('chat.and')} `}
            {bold(second)}
            {` ${t('chat.areTyping')}`}
          </>
        )}
        {count > 2 && ` ${t('chat.andOthersAreTyping', { count: count - 1 })}`}
      </Display>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { ...column, paddingRight: 20, paddingBottom: 4 },
});
