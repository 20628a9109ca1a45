import { Alert, AppState } from 'react-native';

import { showAlert } from './alert';

let mockTellState: (isActive: boolean) => void;
jest.mock('../appState/onAppStateChange', () => ({
  onAppStateChange: (listener: typeof mockTellState) => {
    mockTellState = listener;
  },
}));

const alert = jest.spyOn(Alert, 'alert').mockImplementation();
const titles = () => alert.mock.calls.map(([title]) => title);
const press = () => alert.mock.lastCall?.[2]?.[0]?.onPress?.();
const dismiss = () => alert.mock.lastCall?.[3]?.onDismiss?.();

const turn = (state: typeof AppState.currentState) => {
  AppState.currentState = state;
  mockTellState(state === 'active');
};

beforeEach(() => {
  turn('active');
  alert.mockClear();
});

test('an alert waits until the one in view is answered or closed', () => {
  const retry = jest.fn();
  showAlert('No post', undefined, [{ text: 'Again', onPress: retry }]);
  showAlert('No message');
  showAlert('Outage');
  expect(titles()).toEqual(['No post']);
  press();
  expect(retry).toHaveBeenCalledTimes(1);
  expect(titles()).toEqual(['No post', 'No message']);
  dismiss();
  expect(titles()).toEqual(['No post', 'No message', 'Outage']);
  press();
});

test('what comes while the app is not in front shows on return, and holds nothing back', () => {
  turn('background');
  showAlert('No message');
  showAlert('No post');
  expect(titles()).toEqual([]);
  turn('active');
  expect(titles()).toEqual(['No message']);
  press();
  press();
  expect(titles()).toEqual(['No message', 'No post']);
});

test('an alert in view is there again on return, as the system may have lost it', () => {
  showAlert('Leave?', undefined, [{ text: 'Yes' }]);
  const former = alert.mock.lastCall;
  turn('background');
  turn('active');
  expect(titles()).toEqual(['Leave?', 'Leave?']);
  // The system closes the former one for it.
  former?.[3]?.onDismiss?.();
  showAlert('Outage');
  expect(titles()).toEqual(['Leave?', 'Leave?']);
  press();
  expect(titles()).toEqual(['Leave?', 'Leave?', 'Outage']);
});
