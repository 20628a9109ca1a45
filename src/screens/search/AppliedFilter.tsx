import { CloseSmIcon } from '@/components/icons/CloseSmIcon';
import { Pill } from '@/components/inputs/Pill';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { inWords } from '@/utils/inWords';

type AppliedFilterProps = {
  emoji?: string | null;
  text: string;
  accessibilityLabel: string;
  onRemove: () => void;
};

/** A tap anywhere on it takes the filter away. */
export function AppliedFilter({ emoji, text, accessibilityLabel, onRemove }: AppliedFilterProps) {
  const { background, labels } = useTheme();
  return (
    <Pill
      text={text}
      accessibilityLabel={inWords(accessibilityLabel, text)}
      useBorders={false}
      inactiveColor={background.tertiary}
      iconLeft={emoji ? <Display type="subhead">{emoji}</Display> : undefined}
      iconRight={<CloseSmIcon color={labels.secondary} />}
      onPress={onRemove}
    />
  );
}
