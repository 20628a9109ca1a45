import * as Haptics from 'expo-haptics';

export type HapticKind =
  | 'selection'
  | 'light'
  | 'medium'
  | 'heavy'
  | 'rigid'
  | 'soft'
  | 'success'
  | 'warning'
  | 'error';

/** Gives the feedback in the background; a device without it only leaves a line in the console. */
export function playHaptic(kind: HapticKind) {
  request(kind).catch((error: unknown) => console.error('Haptic feedback failed:', error));
}

function request(kind: HapticKind): Promise<void> {
  switch (kind) {
    case 'selection':
      return Haptics.selectionAsync();
    case 'light':
    case 'medium':
    case 'heavy':
    case 'rigid':
    case 'soft':
      return Haptics.impactAsync(kind as Haptics.ImpactFeedbackStyle);
    default:
      return Haptics.notificationAsync(kind as Haptics.NotificationFeedbackType);
  }
}
