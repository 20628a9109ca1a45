import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { Cursor } from 'react-native-confirmation-code-field';
import { useTheme } from 'styled-components/native';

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
  const side = scale(50);
  return (
    <View
      {...viewProps}
      style={[styles.cell, { width: side, height: side, backgroundColor: separators.translucent }]}
    >
      <Headline type="semibold" color={labels.primary} selectable={false}>
        {symbol || (isFocused ? <Cursor /> : null)}
      </Headline>
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { borderRadius: 15, alignItems: 'center', justifyContent: 'center' },
});
