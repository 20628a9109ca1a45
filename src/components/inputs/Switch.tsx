import { StyleSheet, Switch as PlatformSwitch, type SwitchProps } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';

import { useHaptics } from '../sheets/useHaptics';

type ThemedSwitchProps = Pick<
  SwitchProps,
  'value' | 'onValueChange' | 'disabled' | 'accessibilityLabel' | 'testID'
>;

const THUMB_COLOR = 'white';
/** Browsers have another thumb for a switch that is on, green by default. */
const browserThumb = { activeThumbColor: THUMB_COLOR };

export function Switch({ onValueChange, ...switchProps }: ThemedSwitchProps) {
  const { grays, labels } = useTheme();
  const haptics = useHaptics();
  return (
    <PlatformSwitch
      {...switchProps}
      {...browserThumb}
      ios_backgroundColor={grays.quaternary}
      style={switchProps.disabled && styles.disabled}
      onValueChange={(value) => {
        haptics.light();
        void onValueChange?.(value);
      }}
      thumbColor={THUMB_COLOR}
      trackColor={{ false: grays.quaternary, true: labels.secondary }}
    />
  );
}

const styles = StyleSheet.create({ disabled: { opacity: 0.5 } });
