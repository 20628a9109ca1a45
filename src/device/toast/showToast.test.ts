/*
 * Checks that toasts asked for in the background are held back, merged when equal, and shown once
 * on return.
 */
import { AppState } from 'react-native';

import { showToast } from './showToast';
import { showSystemToast } from './toast';

jest.mock('./toast');

/**
 * Sets the state that showToast reads before it calls the listeners registered so far, as the
 * mocked AppState sends no events itself.
 */
const turn = (state: typeof AppState.currentState) => {
  AppState.currentState = state;
  jest.mocked(AppState.addEventListener).mock.calls.forEach(([, listener]) => listener(state));
};

test('what is said while the app is not in front shows on return, once', () => {
  turn('background');
  showToast('Unable to send message');
  showToast('Unable to send message');
  expect(showSystemToast).not.toHaveBeenCalled();
  turn('active');
  turn('background');
  turn('active');
  expect(jest.mocked(showSystemToast).mock.calls).toEqual([['Unable to send message']]);
});
