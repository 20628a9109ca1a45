/*
 * Tests the previews of videos and links within a rich text. For a video, drawVideo provides what
 * the tile reads from around it, a navigation object and the name of the screen, and waits for its
 * picture. The tests then press the tile or look at the thumbnail request and the space it
 * reserves. The link preview is drawn without these surroundings and is checked through the mocked
 * openUrl.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';

import { renderWithTheme } from '@/components/theme/renderWithTheme';
import { getVideoThumbnail } from '@/device/videoThumbnail/videoThumbnail';

import { OpenGraphRenderer } from './OpenGraphRenderer';
import { ScreenNameContext } from './screenName';
import { VideoPreviewRendererWithBottomSheet } from './VideoPreviewRendererWithBottomSheet';

/**
 * Jest lifts jest.mock above the declarations and lets its factory use outside variables whose
 * names begin with "mock", so keep that prefix.
 */
const mockOpenUrl = jest.fn();
jest.mock('@/data/links/useOpenUrl', () => ({ useOpenUrl: () => ({ openUrl: mockOpenUrl }) }));

const navigation = { navigate: jest.fn() };

const drawVideo = async (attributes: Record<string, string>, screenName = 'ChatRoomScreen') => {
  const tnode = { attributes };
  renderWithTheme(
    <NavigationContext value={navigation as never}>
      <ScreenNameContext value={screenName}>
        <VideoPreviewRendererWithBottomSheet tnode={tnode} />
      </ScreenNameContext>
    </NavigationContext>,
  );
  // Lets the promised thumbnail settle inside act, so that the checks see the tile after its
  // picture has come or failed.
  await act(async () => {});
  return tnode;
};

beforeEach(() => {
  jest.clearAllMocks();
  // Clearing the mocks forgets their calls but not what they return, so the picture is set anew
  // for each test.
  jest.mocked(getVideoThumbnail).mockResolvedValue('frame.jpg');
});

// The same tap opens the video on the two chat screens, but not on the other space or when the tag
// says it is disabled.
test.each([
  ['ChatRoomScreen', {}, true],
  ['ChatSpaceScreen', {}, true],
  ['BasicSpaceScreen', {}, false],
  ['ChatRoomScreen', { disabled: 'true' }, false],
])('a video on %s with %j opens: %s', async (screenName, attributes, isOpened) => {
  const tnode = await drawVideo({ src: 'a.mp4', ...attributes }, screenName);
  fireEvent.press(screen.getByTestId('video-place'));
  // The screen receives the very node that was drawn, nested in the params of the modal navigator.
  const target = ['FullScreenModalNavigator', { screen: 'FullScreenVideo', params: { tnode } }];
  expect(navigation.navigate.mock.calls).toEqual(isOpened ? [target] : []);
});

test('a picture is taken from a video that has none', async () => {
  await drawVideo({ src: 'a.mp4', thumbnail: 'a.jpg' });
  expect(getVideoThumbnail).not.toHaveBeenCalled();
  // The word "undefined" written into the attribute counts as no thumbnail, so a frame of the
  // video is asked for.
  await drawVideo({ src: 'b.mp4', thumbnail: 'undefined' });
  expect(getVideoThumbnail).toHaveBeenCalledWith('b.mp4', 15_000);
  expect(screen.getByText('Video')).toBeTruthy();
});

test('without any picture the tile still opens its video', async () => {
  // Keeps warnings out of the test output; the spy is removed at the end.
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  jest.mocked(getVideoThumbnail).mockRejectedValue(new Error());
  await drawVideo({ src: 'a.mp4' });
  expect(screen.queryByText('Video')).toBeNull();
  fireEvent.press(screen.getByRole('button'));
  expect(navigation.navigate).toHaveBeenCalledTimes(1);
  warn.mockRestore();
});

// The ratio is width by height, 300 / 400 = 0.75. Without sizes the place is a square.
test.each([
  ['400', '200', 2],
  ['300', '400', 0.75],
  ['', '', 1],
])('a video of %s by %s keeps its place before it has a picture', async (width, height, ratio) => {
  await drawVideo({ src: 'a.mp4', width, height });
  expect(screen.getByRole('button')).toHaveStyle({ width: '100%', maxHeight: 264 });
  expect(screen.getByTestId('video-place')).toHaveStyle({ aspectRatio: ratio });
});

// The word "null" counts as a missing title, so the address is shown in its stead.
test('a link without a title shows its address and opens it', () => {
  const attributes = { url: 'https://kovalo.org/a', title: 'null', description: 'null' };
  renderWithTheme(<OpenGraphRenderer tnode={{ attributes }} />);
  expect(screen.queryByText('null')).toBeNull();
  fireEvent.press(screen.getByText('https://kovalo.org/a'));
  expect(mockOpenUrl).toHaveBeenCalledWith('https://kovalo.org/a');
});
