/*
 * Tries the error boundary with a component that throws for one name and draws the others.
 * Recovery is checked both ways: by pressing retry, and by a changed `record`.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { captureException } from '@/config/crashReporting/crashReporting';

import { ErrorBoundary } from './ErrorBoundary';

jest.mock('@/config/crashReporting/crashReporting', () => ({ captureException: jest.fn() }));

const Post = ({ name }: { name: string }) => {
  if (name === 'odd') throw new Error('odd record');
  return <Text>{name}</Text>;
};

// React logs render errors to the console even when a boundary catches them, which would clutter
// the output.
beforeEach(() => jest.spyOn(console, 'error').mockImplementation());

test('what is thrown is reported, and the member can go on', () => {
  let name = 'odd';
  // Reads `name` at each draw, so it sees what `onRetry` has set; a `Post` element made here would
  // keep `odd`.
  const Screen = () => <Post name={name} />;
  const onError = jest.fn();
  render(
    <ErrorBoundary onError={onError} onRetry={() => (name = 'sound')}>
      <Screen />
    </ErrorBoundary>,
  );
  expect(captureException).toHaveBeenCalledWith(new Error('odd record'));
  expect(onError).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByLabelText('Try again'));
  screen.getByText('sound');
});

test('what is drawn next gets a try of its own', () => {
  const draw = (name: string) => (
    <ErrorBoundary record={name}>
      <Post name={name} />
    </ErrorBoundary>
  );
  const { rerender } = render(draw('odd'));
  screen.getByLabelText('Try again');
  rerender(draw('sound'));
  screen.getByText('sound');
});
