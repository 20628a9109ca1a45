import { t } from '@/i18n/translate';

import { onAppStateChange } from '../appState/onAppStateChange';
import { buildSettings } from '../buildSettings/buildSettings';
import type { KeepMicrophone } from './types';

/** The system shows a notification for as long, and wants the service to say what it is for. */
const service = () => ({
  taskName: 'live-microphone',
  taskTitle: buildSettings.appName,
  taskDesc: t('live.live'),
  taskIcon: { name: 'notification_icon', type: 'drawable' },
  foregroundServiceType: ['microphone' as const],
});

export const keepMicrophone: KeepMicrophone = () => {
  let isNeeded = true;
  let leave = () => {};
  const hasLeft = new Promise<void>((resolve) => (leave = resolve));
  const start = async () => {
    const { isMicrophoneAllowed } = await import('../audioRecorder/microphonePermission');
    const { default: BackgroundService } = await import('react-native-background-actions');
    // Without the permission the system would end the app for it.
    if (!(await isMicrophoneAllowed()) || !isNeeded) return;
    isNeeded = false;
    // The service ends with its task, which begins only once the service runs. The system would end the
    // app for a service that is stopped before.
    await BackgroundService.start(() => hasLeft, service()).catch(() => (isNeeded = true));
  };
  const tryToStart = () => void start().catch(() => {});
  tryToStart();
  // The page asks for the microphone, and the app comes back from the system's question.
  const stopListening = onAppStateChange((isActive) => isActive && tryToStart());
  return () => {
    isNeeded = false;
    stopListening();
    leave();
  };
};
