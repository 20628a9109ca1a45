/*
 * Renders the attachments bar with mocked renderers that draw nothing and record what they were
 * given. `draw` returns these records as short texts, so a test can compare kind, order and
 * address at once. Presses are checked through the last call of a mocked `navigate`.
 */
import { NavigationContext } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';

import { lightTheme } from '@/components/theme/theme';
import { ThemeProvider } from '@/components/theme/useTheme';
import type { Attachment } from '@/data/richText/records';

import { TipTapAttachmentsBar } from './TipTapAttachmentsBar';

/**
 * Jest lifts its mock calls above the imports and lets their factories use outer names only if
 * these begin with "mock".
 */
const mockDrawn: [string, Record<string, string>][] = [];
/**
 * A function declaration, because the factories run while the imports load, before the constants
 * here have values. `mockDrawn` is touched only later, when something is drawn.
 */
function mockRenderer(name: string) {
  return ({ tnode }: { tnode: { attributes: Record<string, string> } }) => {
    mockDrawn.push([name, tnode.attributes]);
    return null;
  };
}
// With `virtual`, jest does not look the path up before it mocks the module.
jest.mock('@/richText/view/AudioRenderer', () => ({ AudioRenderer: mockRenderer('audio') }), {
  virtual: true,
});
jest.mock('@/richText/view/FileBlockRenderer', () => ({ FileBlockRenderer: mockRenderer('file') }));
jest.mock('@/richText/view/ImageRenderer', () => ({ ImageRenderer: mockRenderer('image') }));
jest.mock(
  '@/richText/view/VideoPreviewRendererWithBottomSheet',
  () => ({ VideoPreviewRendererWithBottomSheet: mockRenderer('video') }),
  { virtual: true },
);

/**
 * The name also serves as `signed_id`, which the bar uses as a key, so names must differ within
 * one draw.
 */
const file = (name: string, content_type: string, rest: Partial<Attachment> = {}): Attachment => ({
  type: 'file',
  signed_id: name,
  url: `/${name}`,
  filename: name,
  byte_size: 5,
  content_type,
  image_variants: { small: `/small/${name}`, thumbnail: `/thumbnail/${name}` },
  ...rest,
});
const images = (count: number) =>
  Array.from({ length: count }, (_, index) => file(`image${index}`, 'image/png'));

const navigate = jest.fn();
const draw = (...attachments: Attachment[]) => {
  // Empties the array in place, since the mocks go on pushing into this same one.
  mockDrawn.length = 0;
  render(
    <ThemeProvider theme={lightTheme}>
      <NavigationContext value={{ navigate } as never}>
        <TipTapAttachmentsBar attachments={attachments} />
      </NavigationContext>
    </ThemeProvider>,
  );
  // The file renderer gets its address as `url`, the other three as `src`.
  return mockDrawn.map(([name, { src, url }]) => `${name} ${src ?? url}`);
};

const openedMedia = () => {
  // Calls add up over the presses of a test, so only the latest one counts.
  const [route, { screen: name, params }] = navigate.mock.lastCall;
  expect(route).toBe('FullScreenModalNavigator');
  return [name, params.media.map((entry: { name: string }) => entry.name), params.index];
};

test('files stand above the tiles, pictures before videos', () => {
  // The film comes first here and last in the result. The voice has a video's type yet is drawn as
  // audio, and the entry without a `type` is left out.
  const drawn = draw(
    file('film', 'video/mp4'),
    file('picture', 'image/png'),
    file('voice', 'video/mp4', { metadata: { voice_message: true } }),
    file('paper', 'application/pdf'),
    { ...file('odd', 'image/png'), type: undefined },
  );
  expect(drawn).toEqual(['audio /voice', 'file /paper', 'image /small/picture', 'video /film']);
  expect(mockDrawn[0]?.[1].voice_message).toBe('true');
});

test.each([
  [images(1), ['/image0']],
  [images(2), ['/small/image0', '/small/image1']],
  [
    [file('moving', 'image/gif'), ...images(1)],
    ['/moving', '/small/image0'],
  ],
  [images(5), [0, 1, 2, 3].map((index) => `/thumbnail/image${index}`)],
])('the more pictures, the smaller the version', (attachments, addresses) => {
  // Of five images only four are drawn, each as a thumbnail; a GIF keeps its full address even
  // beside another picture.
  expect(draw(...attachments)).toEqual(addresses.map((address) => `image ${address}`));
});

test('tiles open the gallery, the last of too many opens the grid', () => {
  const names = images(6).map(({ filename }) => filename);
  draw(...images(6));
  fireEvent.press(screen.getByLabelText('image2'));
  expect(openedMedia()).toEqual(['ModalMediaGalleryScreen', names, 2]);
  // The press on the text goes up to the tile around it. With six images the fourth tile has index
  // 3, hence 6 - 3; the grid gets no index.
  fireEvent.press(screen.getByText('+3'));
  expect(openedMedia()).toEqual(['ModalMediaGridScreen', names, undefined]);
});
