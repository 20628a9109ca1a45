import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { Cursor } from 'react-native-confirmation-code-field';

import { useTheme } from '@/components/theme/useTheme';
import { Headline } from '@/components/typography/Headline';
import { scale } from '@/components/typography/scale';

type CodeInputCellProps = {
  isFocused: boolean;
  symbol: string;
  onLayout: (event: LayoutChangeEvent) => void;
  accessibilityLabel: string;
  testID: string;
};

/** The field that lies over the cells takes the taps. */
export function CodeInputCell({ isFocused, symbol, ...viewProps }: CodeInputCellProps) {
  const { labels, separators } = useTheme();
  return (
    <View
      {...viewProps}
      style={[styles.cell, { width: scale(50), backgroundColor: separators.translucent }]}
    >
      <Headline type="semibold" color={labels.primary} selectable={false}>
        {symbol || (isFocused ? <Cursor /> : null)}
      </Headline>
    </View>
  );
}

const styles = StyleSheet.create({
  // The cells shrink, because six of full size are wider than a small phone.
  cell: {
    flexShrink: 1,
    aspectRatio: 1,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
