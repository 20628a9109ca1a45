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

  // The system may lose one, as in the background. Then it comes again, and the next in its turn.
  const lost = alert.mock.lastCall;
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 61_000);
  showAlert('Later');
  expect(titles().slice(3)).toEqual(['Outage']);
  lost?.[3]?.onDismiss?.();
  expect(titles().slice(3)).toEqual(['Outage']);
  alert.mock.lastCall?.[2]?.[0]?.onPress?.();
  expect(titles().slice(3)).toEqual(['Outage', 'Later']);
});
