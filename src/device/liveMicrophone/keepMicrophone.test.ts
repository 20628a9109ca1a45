import { AppState } from 'react-native';
import BackgroundService from 'react-native-background-actions';

import { isMicrophoneAllowed } from '../audioRecorder/microphonePermission';
import { keepMicrophone } from './keepMicrophone';

jest.mock('react-native-background-actions', () => ({
  isRunning: jest.fn(() => false),
  start: jest.fn(async () => {}),
  stop: jest.fn(async () => {}),
}));
jest.mock('../audioRecorder/microphonePermission', () => ({ isMicrophoneAllowed: jest.fn() }));

const settle = () => new Promise((resolve) => setTimeout(resolve));

test('the microphone is kept only once the member has allowed it, and until the room is left', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  jest.mocked(isMicrophoneAllowed).mockResolvedValue(false);
  const stop = keepMicrophone();
  await settle();
  expect(BackgroundService.start).not.toHaveBeenCalled();

  jest.mocked(isMicrophoneAllowed).mockResolvedValue(true);
  listen.mock.lastCall?.[1]('active');
  await settle();
  const service = expect.objectContaining({ foregroundServiceType: ['microphone'] });
  expect(BackgroundService.start).toHaveBeenCalledWith(expect.any(Function), service);
  stop();
  expect(BackgroundService.stop).toHaveBeenCalled();
});
