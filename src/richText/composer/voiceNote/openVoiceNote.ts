import { askForMicrophone, isMicrophoneAllowed } from '@/device/audioRecorder/microphonePermission';
import { playHaptic } from '@/device/haptics/haptics';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';

/** The system's question has to be out of the way. */
const AFTER_QUESTION_MS = 500;

/** The answer to a microphone button: shows the recorder once the microphone may be used. */
export async function openVoiceNote(showRecorder: () => void) {
  playHaptic('light');
  try {
    if (await isMicrophoneAllowed()) showRecorder();
    else if (await askForMicrophone()) setTimeout(showRecorder, AFTER_QUESTION_MS);
    else showToast(t('audio.permissionNotGranted'));
  } catch (error) {
    console.warn('The microphone could not be asked for:', error);
  }
}
