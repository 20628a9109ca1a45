import { act, fireEvent, screen } from '@testing-library/react-native';

import { renderWithTheme } from '@/components/theme/renderWithTheme';

import { AudioPlayer } from './AudioPlayer';
import { AudioRenderer } from './AudioRenderer';

/**
 * The name has to begin with "mock": Jest lifts jest.mock above the other code and lets its
 * factory refer only to outside variables named so.
 */
const mockPlayer = {
  isLoaded: false,
  currentStatus: {},
  addListener: jest.fn(),
  removeListener: jest.fn(),
  play: jest.fn(),
  pause: jest.fn(),
  seekTo: jest.fn(),
  setPlaybackRate: jest.fn(),
  setActiveForLockScreen: jest.fn(),
};
jest.mock('expo-audio', () => ({
  // Read inside the function, so the object is looked up at render, after it has been created.
  useAudioPlayer: () => mockPlayer,
  setAudioModeAsync: jest.fn().mockResolvedValue(undefined),
}));

/**
 * Fills in a loaded, paused sound of 65 seconds, and the given status overrides parts of that. At
 * least one render must come first, or there is no listener to call.
 */
const report = (status: object) =>
  act(() => {
    const [, listener] = mockPlayer.addListener.mock.lastCall;
    listener({ isLoaded: true, playing: false, duration: 65, currentTime: 0, ...status });
  });

beforeEach(() => {
  jest.clearAllMocks();
  // Clearing the mocks resets their calls but not this plain field, which one test sets to true.
  mockPlayer.isLoaded = false;
  mockPlayer.addListener.mockReturnValue({ remove: jest.fn() });
});

test('a sound plays to its end and stands at its beginning again', async () => {
  renderWithTheme(<AudioPlayer audioUrl="a.mp3" />);
  expect(screen.getByRole('button', { name: 'Play' })).toBeDisabled();

  report({});
  screen.getByText('01:05');
  // The async act waits for promises started by the press, so play has been called by the time it
  // is checked.
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Play' })));
  expect(mockPlayer.play).toHaveBeenCalledTimes(1);
  expect(mockPlayer.setActiveForLockScreen.mock.lastCall).toContain(true);

  report({ playing: true, currentTime: 10 });
  // The time counts down: 65 seconds less the 10 played leaves 55.
  screen.getByText('0:55');
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Pause' })));
  expect(mockPlayer.pause).toHaveBeenCalledTimes(1);

  report({ didJustFinish: true, currentTime: 65 });
  expect(mockPlayer.seekTo).toHaveBeenCalledWith(0);
  expect(mockPlayer.setActiveForLockScreen).toHaveBeenLastCalledWith(false);
  screen.getByText('01:05');
  screen.getByRole('button', { name: 'Play' });
});

// No status is reported here, so the button can only be enabled by what the player already holds
// in currentStatus.
test('a sound that loaded before anybody listened can be played', () => {
  const currentStatus = { isLoaded: true, playing: false, duration: 65, currentTime: 0 };
  mockPlayer.isLoaded = true;
  mockPlayer.currentStatus = currentStatus;
  renderWithTheme(<AudioPlayer audioUrl="a.mp3" />);
  expect(screen.getByRole('button', { name: 'Play' })).toBeEnabled();
  screen.getByText('01:05');
});

test('a sound that fails to load says so, and can be tried again', () => {
  renderWithTheme(<AudioPlayer audioUrl="a.mp3" />);
  report({ isLoaded: false, error: 'The line is down' });
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  // Trying again mounts a new player with a listener of its own, and this report reaches that one.
  report({});
  expect(screen.getByRole('button', { name: 'Play' })).toBeEnabled();
});

test('the speeds take turns', () => {
  renderWithTheme(<AudioPlayer audioUrl="a.mp3" />);
  // The sound starts at 1x, so six presses go once round and end where they began.
  const speeds = Array.from({ length: 6 }, () => {
    fireEvent.press(screen.getByText(/x$/));
    return screen.getByText(/x$/).props.children;
  });
  expect(speeds).toEqual(['1.2x', '1.5x', '1.8x', '2x', '0.7x', '1x']);
  // Index 3 is the fourth press, the one that led to 2x.
  expect(mockPlayer.setPlaybackRate.mock.calls[3]).toEqual([2, 'high']);
});

test('a file on its way cannot be played', () => {
  renderWithTheme(<AudioPlayer audioUrl="a.mp3" isUploadingPreview />);
  report({});
  expect(screen.getByRole('button', { name: 'Play' })).toBeDisabled();
});

test('only a voice message hides its name', () => {
  // Attributes are texts, so 'false' has to count as no although it is a truthy string.
  const attributes = { src: 'a.mp3', name: 'talk.mp3', voice_message: 'true' };
  renderWithTheme(<AudioRenderer tnode={{ attributes }} />);
  expect(screen.queryByText('talk.mp3')).toBeNull();
  renderWithTheme(
    <AudioRenderer tnode={{ attributes: { ...attributes, voice_message: 'false' } }} />,
  );
  screen.getByText('talk.mp3');
});
