import { type HapticKind, playHaptic } from '@/device/haptics/haptics';

const haptics: Record<HapticKind, () => void> = {
  selection: () => playHaptic('selection'),
  light: () => playHaptic('light'),
  medium: () => playHaptic('medium'),
  heavy: () => playHaptic('heavy'),
  rigid: () => playHaptic('rigid'),
  soft: () => playHaptic('soft'),
  success: () => playHaptic('success'),
  warning: () => playHaptic('warning'),
  error: () => playHaptic('error'),
};

export const useHaptics = () => haptics;
