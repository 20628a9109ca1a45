import { useEffect, useEffectEvent, useState } from 'react';
import {
  CodeField,
  useBlurOnFulfill,
  useClearByFocusCell,
} from 'react-native-confirmation-code-field';

import { CodeInputCell } from './CodeInputCell';

type CodeInputProps = { onChange: (value: string) => void; size: number };

/** One field for a one-time code, drawn as a row of cells. */
export function CodeInput({ onChange, size }: CodeInputProps) {
  const [value, setValue] = useState('');
  const field = useBlurOnFulfill({ value, cellCount: size });
  const [fieldProps, getCellOnLayoutHandler] = useClearByFocusCell({ value, setValue });

  const report = useEffectEvent(() => onChange(value));
  // What the caller's function gives back is no clean-up.
  useEffect(() => void report(), [value]);

  return (
    <CodeField
      {...fieldProps}
      ref={field}
      value={value}
      onChangeText={(text) => setValue(text.replace(/\s/g, '').slice(0, size))}
      cellCount={size}
      // Mails show codes as "123 456": the field itself would cut the last digit off.
      maxLength={undefined}
      rootStyle={{ width: '100%', justifyContent: 'center', gap: 8, paddingHorizontal: 10 }}
      // The cells show text and focus; a browser would let those of the field shine through.
      textInputStyle={{ color: 'transparent', outlineStyle: 'solid', outlineWidth: 0 }}
      keyboardType="number-pad"
      textContentType="oneTimeCode"
      autoFocus
      accessibilityLabel="Code Input"
      testID="code-input"
      renderCell={({ index, symbol, isFocused }) => (
        <CodeInputCell
          key={index}
          symbol={symbol}
          isFocused={isFocused}
          onLayout={getCellOnLayoutHandler(index)}
          accessibilityLabel={`Code Input Cell ${index}`}
          testID={`code-input-cell-${index}`}
        />
      )}
    />
  );
}
