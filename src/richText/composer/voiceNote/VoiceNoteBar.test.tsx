import { useIsFocused } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { renderWithTheme } from '@/components/theme/renderWithTheme';
import { startRecording } from '@/device/audioRecorder/startRecording';
import { deleteFile } from '@/device/files/files';

import { VoiceNoteBar } from './VoiceNoteBar';

jest.mock('@/device/audioRecorder/startRecording', () => ({ startRecording: jest.fn() }));
jest.mock('@/device/files/files', () => ({ deleteFile: jest.fn().mockResolvedValue(undefined) }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useIsFocused: jest.fn(() => true),
}));
jest.mock('@/device/haptics/haptics');
jest.mock('@/device/keepAwake/keepAwake');
jest.mock('@/device/toast/toast');

const stop = jest.fn();
const onClose = jest.fn();
const onSubmit = jest.fn();

const press = (id: string) => act(async () => fireEvent.press(screen.getByTestId(id)));

/** The microphone answers when the given function is called. */
function showBar() {
  let answer = () => {};
  jest.mocked(startRecording).mockReturnValue(
    new Promise((resolve) => {
      answer = () => resolve({ getDuration: () => 3_605_900, stop });
    }),
  );
  const bar = renderWithTheme(<VoiceNoteBar onClose={onClose} onSubmit={onSubmit} />);
  return { ...bar, startMicrophone: () => act(async () => answer()) };
}

beforeEach(() => {
  AppState.currentState = 'active';
  jest.useFakeTimers();
  jest.clearAllMocks();
  stop.mockReset().mockResolvedValue('file:///note.mp4');
  jest.spyOn(console, 'warn').mockImplementation();
});
afterEach(() => jest.useRealTimers());

test('a recording is handed over once, with its length before it was stopped', async () => {
  const { startMicrophone, unmount } = showBar();
  await startMicrophone();
  // The second tap on the microphone.
  await press('submit-button');
  expect(stop).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(250));
  screen.getByText('00:05');
  await press('submit-button');
  await press('submit-button');
  expect(onSubmit.mock.calls).toEqual([['file:///note.mp4', 3_605_900]]);
  unmount();
  expect(deleteFile).not.toHaveBeenCalled();
});

test('a cancelled recording is deleted; one that does not stop stays', async () => {
  const { startMicrophone } = showBar();
  await press('close-button');
  expect(onClose).not.toHaveBeenCalled();
  await startMicrophone();
  stop.mockRejectedValueOnce(new Error('busy'));
  await press('close-button');
  expect(onClose).not.toHaveBeenCalled();
  await press('close-button');
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(deleteFile).toHaveBeenCalledWith('file:///note.mp4');
});

test('leaving before the start frees the microphone', async () => {
  const { startMicrophone, unmount } = showBar();
  unmount();
  await startMicrophone();
  expect(stop).toHaveBeenCalledTimes(1);
  expect(deleteFile).toHaveBeenCalledWith('file:///note.mp4');
  expect(onSubmit).not.toHaveBeenCalled();
});

test.each(['is left', 'is covered', 'was covered before the start', 'goes to the background'])(
  'when the screen %s, the recording ends and stays with the text',
  async (way) => {
    const follow = jest.spyOn(AppState, 'addEventListener');
    const { startMicrophone, unmount, rerender } = showBar();
    const cover = () => {
      jest.mocked(useIsFocused).mockReturnValue(false);
      return act(async () => rerender(<VoiceNoteBar onClose={onClose} onSubmit={onSubmit} />));
    };
    if (way === 'was covered before the start') await cover();
    await startMicrophone();
    if (way === 'is covered') await cover();
    if (way === 'goes to the background') {
      await act(async () => follow.mock.calls.forEach(([, change]) => change('background')));
    }
    if (way === 'is left') unmount();
    await act(async () => {});
    expect(stop).toHaveBeenCalledTimes(1);
    expect(onSubmit.mock.calls).toEqual([['file:///note.mp4', 3_605_900]]);
    jest.mocked(useIsFocused).mockReturnValue(true);
  },
);

test('a microphone that cannot be used and an empty file close the bar', async () => {
  const { startMicrophone, unmount } = showBar();
  await startMicrophone();
  act(() => jest.advanceTimersByTime(250));
  stop.mockResolvedValue(undefined);
  await press('submit-button');
  expect(onClose).toHaveBeenCalledTimes(1);
  unmount();
  jest.mocked(startRecording).mockRejectedValue(new Error('in use'));
  renderWithTheme(<VoiceNoteBar onClose={onClose} onSubmit={onSubmit} />);
  await act(async () => {});
  expect(onClose).toHaveBeenCalledTimes(2);
  expect(onSubmit).not.toHaveBeenCalled();
});
