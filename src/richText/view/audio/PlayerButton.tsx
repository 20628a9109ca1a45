/*
 * Draws a round button that starts or pauses a sound, or a spinner that takes no presses while the
 * sound loads.
 */
import { Pressable, StyleSheet } from 'react-native';

import { Spinner } from '@/components/buttons/Spinner';
import { PauseIcon } from '@/components/icons/PauseIcon';
import { PlayIcon } from '@/components/icons/PlayIcon';
import { useTheme } from '@/components/theme/useTheme';
import { scale } from '@/components/typography/scale';

/**
 * The icon keeps this size, while the circle around it goes through `scale`.
 */
const ICON_SIZE = 16;

/**
 * `name` is what a press will do, not the present state: a playing sound shows "PAUSE".
 */
type PlayerButtonProps = { name: 'PAUSE' | 'PLAY'; isLoading: boolean; onPress: () => void };

export function PlayerButton({ name, isLoading, onPress }: PlayerButtonProps) {
  const { background, grays } = useTheme();
  const Icon = name === 'PAUSE' ? PauseIcon : PlayIcon;
  // Loading outranks the theme's colours. An empty `button` colour gives way to `brand` just as a
  // missing one does.
  const backgroundColor = isLoading ? grays.disabled : background.button || background.brand;
  return (
    <Pressable
      accessibilityLabel={name === 'PAUSE' ? 'Pause' : 'Play'}
      accessibilityRole="button"
      disabled={isLoading}
      hitSlop={8}
      onPress={onPress}
      style={[styles.button, { width: scale(32), height: scale(32), backgroundColor }]}
    >
      {isLoading ? <Spinner color="white" /> : <Icon color={background.primary} size={ICON_SIZE} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', borderRadius: 100 },
});
