import { Alert } from 'react-native';

import { showAlert } from './alert';

test('an alert waits until the one in view is answered, or the system has taken it away', () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  const titles = () => alert.mock.calls.map(([title]) => title);
  const retry = jest.fn();
  showAlert('No post', undefined, [{ text: 'Again', onPress: retry }]);
  showAlert('No message');
  showAlert('Outage');
  expect(titles()).toEqual(['No post']);
  alert.mock.lastCall?.[2]?.[0]?.onPress?.();
  expect(retry).toHaveBeenCalledTimes(1);
  expect(titles()).toEqual(['No post', 'No message']);
  alert.mock.lastCall?.[3]?.onDismiss?.();
  expect(titles()).toEqual(['No post', 'No message', 'Outage']);

  // One that the system never speaks of again holds back nothing for long.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 61_000);
  showAlert('Later');
  expect(titles().at(-1)).toBe('Later');
});
