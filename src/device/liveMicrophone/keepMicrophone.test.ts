/*
 * Follows one stay in a room against a mocked background library: a refused permission starts
 * nothing, a return to the app with permission starts one microphone service, and leaving ends it
 * through its own task. The steps build on the same mocks' recorded calls, so their order matters.
 */
import { AppState } from 'react-native';
import BackgroundService from 'react-native-background-actions';

import { isMicrophoneAllowed } from '../audioRecorder/microphonePermission';
import { keepMicrophone } from './keepMicrophone';

jest.mock('react-native-background-actions', () => ({
  start: jest.fn(async () => {}),
  stop: jest.fn(async () => {}),
}));
jest.mock('../audioRecorder/microphonePermission', () => ({ isMicrophoneAllowed: jest.fn() }));

/**
 * A timer fires after the promise callbacks already pending, which gives `start` time for its
 * imports and the permission check.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

test('the microphone is kept only once the member has allowed it, and until the room is left', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  jest.mocked(isMicrophoneAllowed).mockResolvedValue(false);
  const stop = keepMicrophone();
  await settle();
  expect(BackgroundService.start).not.toHaveBeenCalled();

  jest.mocked(isMicrophoneAllowed).mockResolvedValue(true);
  // Returning twice starts two attempts at once; the second finds `isNeeded` already false.
  const returnToApp = () => listen.mock.lastCall?.[1]('active');
  returnToApp();
  returnToApp();
  await settle();
  const service = expect.objectContaining({ foregroundServiceType: ['microphone'] });
  expect(jest.mocked(BackgroundService.start).mock.calls).toEqual([
    [expect.any(Function), service],
  ]);

  // The library ends the service with its task. One that is stopped before it runs ends the app.
  stop();
  expect(BackgroundService.stop).not.toHaveBeenCalled();
  // Runs the task given to the library: it settles only because `stop` has resolved its promise.
  await jest.mocked(BackgroundService.start).mock.lastCall?.[0]();
});
