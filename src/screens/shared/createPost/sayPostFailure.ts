import { alertRefusal } from '@/api/sayRefusal';
import { playHaptic } from '@/device/haptics/haptics';

/** For a post that was not taken; the form keeps what was written. */
export function sayPostFailure(error: Error) {
  playHaptic('error');
  alertRefusal(error, 'errors.unableToCreatePost');
}
