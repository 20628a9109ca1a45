import { act, fireEvent, screen } from '@testing-library/react-native';

import { renderWithTheme } from '@/components/theme/renderWithTheme';
import type { VideoPlayerProps } from '@/device/videoPlayer/types';
import type { WebViewProps } from '@/device/webView/types';

import { VideoRenderer } from './VideoRenderer';
import { WebViewVideo } from './WebViewVideo';

let page: WebViewProps | undefined;
let player: VideoPlayerProps | undefined;
const mockShowPage = (props: WebViewProps) => void (page = props);
const mockShowPlayer = (props: VideoPlayerProps) => void (player = props);
jest.mock('@/device/webView/WebView', () => ({
  WebView: (props: WebViewProps) => mockShowPage(props) ?? null,
}));
jest.mock('@/device/videoPlayer/VideoPlayer', () => ({
  VideoPlayer: (props: VideoPlayerProps) => mockShowPlayer(props) ?? null,
}));
jest.mock('@/device/keepAwake/keepAwake');
jest.mock('@/data/links/useOpenUrl', () => ({ useOpenUrl: () => ({ openUrl: jest.fn() }) }));

const mockAnalytics = { trackVideoView: jest.fn(), trackVideoSegmentView: jest.fn() };
jest.mock('@/data/analytics/useAnalyticsApi', () => ({ useAnalyticsApi: () => mockAnalytics }));

const post = (message: object | string) =>
  act(() => {
    const data = typeof message === 'string' ? message : JSON.stringify(message);
    page?.onMessage?.({ nativeEvent: { data } } as never);
  });
const html = () => (page!.source as { html: string }).html;

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  page = undefined;
  player = undefined;
});
afterEach(() => jest.useRealTimers());

describe('the second address', () => {
  const draw = () => renderWithTheme(<WebViewVideo uri="first.mp4" fallbackUri="second.mp4" />);

  test('takes over after an error', () => {
    draw();
    expect(html()).toContain('src="first.mp4"');
    post({ type: 'loaded' });
    post({ type: 'error' });
    expect(html()).toContain('src="second.mp4"');
  });

  test.each([
    ['second.mp4', {}],
    ['first.mp4', { type: 'loaded' }],
  ])('after five seconds the page shows %s', (address, message) => {
    draw();
    post(message);
    act(() => jest.advanceTimersByTime(4999));
    expect(html()).toContain('src="first.mp4"');
    act(() => jest.advanceTimersByTime(1));
    expect(html()).toContain(`src="${address}"`);
  });
});

test("the system's player takes over from a page that fails", () => {
  const onMessage = jest.fn();
  const attributes = { src: 'a.mp4', webvttfile: 'a.vtt' };
  renderWithTheme(<VideoRenderer tnode={{ attributes }} startTime={7} onMessage={onMessage} />);
  post('no JSON');
  post({ type: 'play', duration: 60 });
  expect(onMessage).not.toHaveBeenCalled();

  post({ type: 'error' });
  expect(player).toMatchObject({ uri: 'a.mp4', captionsUri: 'a.vtt', startTime: 7 });
  player?.onProgress?.({ currentTime: 30, duration: 60 });
  player?.onProgress?.({ currentTime: 60, duration: 60 });
  player?.onProgress?.({ currentTime: 60, duration: 0 });
  expect(onMessage.mock.calls).toMatchObject([
    [{ type: 'error' }],
    [{ type: 'progress', progress: 50 }],
    [{ type: 'ended' }],
    [{ type: 'progress', progress: 0 }],
  ]);
});

test('a video that no player can load may be tried again, from where it stopped', () => {
  renderWithTheme(<VideoRenderer tnode={{ attributes: { src: 'a.mp4' } }} />);
  post({ type: 'progress', progress: 50, currentTime: 30, duration: 60 });
  post({ type: 'error' });
  expect(player?.startTime).toBe(30);
  act(() => player?.onError?.());
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(html()).toContain('video.currentTime = 30');
});

test.each([
  [20, [4.9], 0],
  [20, [5, 6, 5], 1],
  [30, [29], 0],
  [300, [30], 1],
])('a video of %d s, watched to %j s, counts %d views', (duration, times, views) => {
  renderWithTheme(<VideoRenderer tnode={{ attributes: { src: 'a.mp4' } }} />);
  times.forEach((currentTime) => post({ type: 'progress', progress: 1, currentTime, duration }));
  expect(mockAnalytics.trackVideoView).toHaveBeenCalledTimes(views);
});

test('each part of a video is told once', () => {
  renderWithTheme(<VideoRenderer tnode={{ attributes: { src: 'a.mp4' } }} />);
  [24.4, 25.6, 49.5, 50.2, 74.9, 49.9, 90].forEach((progress) =>
    post({ type: 'progress', progress, currentTime: progress, duration: 100 }),
  );
  const parts = mockAnalytics.trackVideoSegmentView.mock.calls;
  expect(parts.map(([{ progressPercent }]) => progressPercent)).toEqual([49.5, 74.9, 90]);
});

test('the frame keeps its size while the video plays', () => {
  renderWithTheme(
    <VideoRenderer tnode={{ attributes: { src: 'a.mp4', width: '400', height: '200' } }} />,
  );
  const frame = screen.root;
  const layOut = (width: number) =>
    act(() => void frame.props.onLayout({ nativeEvent: { layout: { width } } }));
  expect(frame).toHaveStyle({ aspectRatio: 2 });
  layOut(300);
  expect(frame).toHaveStyle({ height: 150 });
  post({ type: 'play' });
  layOut(600);
  expect(frame).toHaveStyle({ height: 150 });
});
