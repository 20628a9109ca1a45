import { act, render } from '@testing-library/react-native';

import { AnimatedCircularProgress } from './AnimatedCircularProgress';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the ring moves once a value has held for a second', () => {
  const onEnd = jest.fn();
  const ring = (percentage: number) => (
    <AnimatedCircularProgress percentage={percentage} duration={200} onAnimationEnd={onEnd} />
  );
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  const { rerender } = render(ring(25));
  wait(900);
  rerender(ring(50));
  wait(900);
  rerender(ring(75));
  wait(1100);
  expect(onEnd).not.toHaveBeenCalled();
  wait(200);
  expect(onEnd).toHaveBeenCalledTimes(1);
});
