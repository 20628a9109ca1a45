/*
 * Sets up Input for searching, with a magnifier on the left and a clearing button on the right.
 * The text lives with the caller: typing and clearing both go through onChange, and the field
 * shows the result once it returns as text.
 */
import { useTheme } from '@/components/theme/useTheme';

import { Pressable } from '../buttons/Pressable';
import { CloseSmIcon } from '../icons/CloseSmIcon';
import { SearchIcon } from '../icons/SearchIcon';
import { Input } from './Input';

type SearchFieldProps = {
  accessibilityLabel: string;
  placeholder: string;
  text: string;
  /**
   * Gets the whole new text at each change, and an empty string from the cross.
   */
  onChange: (text: string) => void;
};

/** Filters the list below it as one types; a cross empties it. */
export function SearchField({ text, onChange, ...names }: SearchFieldProps) {
  const { background, labels } = useTheme();
  // With nothing to clear there is no cross, and Input gives its room back to the text.
  return (
    <Input
      {...names}
      icon={<SearchIcon size={20} stroke={labels.tertiary} />}
      iconRight={
        text === '' ? undefined : (
          <Pressable
            accessibilityLabel="Clear"
            backgroundColor={background.tertiary}
            hitSlop={12}
            style={{ borderRadius: 90 }}
            onPress={() => onChange('')}
          >
            <CloseSmIcon stroke={labels.secondary} />
          </Pressable>
        )
      }
      value={text}
      onChangeText={onChange}
      autoCorrect={false}
      returnKeyType="search"
    />
  );
}
