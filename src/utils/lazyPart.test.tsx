import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { ErrorBoundary } from '@/components/containers/ErrorBoundary';

import { lazyPart } from './lazyPart';

const Greeting = ({ name }: { name: string }) => <Text>Hello {name}</Text>;

test('a part is loaded when it is first drawn, and is there at once from then on', async () => {
  const load = jest.fn(async () => ({ Greeting }));
  const Part = lazyPart(load, 'Greeting');
  expect(load).not.toHaveBeenCalled();
  render(<Part name="Ana" />);
  await screen.findByText('Hello Ana');

  render(<Part name="Ben" />);
  screen.getByText('Hello Ben');
  expect(load).toHaveBeenCalledTimes(1);
});

test('a part asks again while the network fails; a broken one reaches the error boundary', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.useFakeTimers();
  const unreachable = Object.assign(new Error('offline'), { name: 'AsyncRequireError' });
  const load = jest.fn(async (): Promise<{ Greeting: typeof Greeting }> => {
    throw new Error('broken');
  });
  const Part = lazyPart(load.mockRejectedValueOnce(unreachable), 'Greeting');
  render(
    <ErrorBoundary>
      <Part name="Ana" />
    </ErrorBoundary>,
  );
  await act(() => jest.advanceTimersByTimeAsync(2000));
  screen.getByLabelText('Try again');
  expect(load).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});
