/*
 * Draws an applied filter as a pill with a cross at its end. The pill's own press is optional,
 * while the cross has to be handled by the caller, who holds the filter's state.
 */
import { CloseSmIcon } from '@/components/icons/CloseSmIcon';
import { Pill } from '@/components/inputs/Pill';
import { useTheme } from '@/components/theme/useTheme';
import { inWords } from '@/utils/inWords';

type StyledPillProps = {
  /**
   * Not shown, only spoken: "email" gives "Filter email" for the pill and "Clear email" for its
   * cross.
   */
  type: string;
  label: string;
  icon?: string | null;
  /** Nothing is drawn without one. */
  text?: string | null;
  isActive?: boolean;
  onPress?: () => void;
  onClear: () => void;
};

/** A filter that is applied. */
export function StyledPill({
  type,
  label,
  icon,
  text,
  isActive = false,
  onPress,
  onClear,
}: StyledPillProps) {
  const { background, labels } = useTheme();
  // Callers may pass each kind unconditionally; a cleared filter with an empty text disappears
  // here.
  if (!text) return null;
  return (
    <Pill
      text={`${label} ${icon ?? ''} ${text}`}
      accessibilityLabel={inWords(`Filter ${type}`, text)}
      isActive={isActive}
      activeColor={background.primary}
      inactiveColor={background.tertiary}
      onPress={onPress}
      iconRight={<CloseSmIcon color={labels.secondary} />}
      iconRightLabel={`Clear ${type}`}
      onIconRightPress={onClear}
    />
  );
}
