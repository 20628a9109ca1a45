/*
 * Checks how covers get their proportions, how a failed picture comes back, and which sign
 * SpaceEmoji chooses. No picture is really loaded: the tests fire load and error events by hand on
 * the drawn picture. Ratios learned from a load outlive the component that learned them, so the
 * addresses matter: a test that needs an unknown picture must use an address no earlier test has
 * loaded.
 */
import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { ThemeProvider } from '@/components/theme/useTheme';

import { lightTheme } from '../theme/theme';
import { FlexibleCoverImage } from './FlexibleCoverImage';
import { LazyImage } from './LazyImage';
import { SpaceEmoji } from './SpaceEmoji';

const source = { uri: 'https://a.example/cover.png' };
/**
 * 300 by 100 gives the ratio 3, which differs from the default 16:9 and so proves that the load
 * was used.
 */
const loaded = { source: { width: 300, height: 100 } };

// A height of 0 allows no division, so the second row expects the default. The last two rows share
// one address: by the last one its ratio has already been noted.
test.each([
  ['a known size', { source, imageSize: { width: 1200, height: 600 } }, 2],
  ['a known size without height', { source, imageSize: { width: 9, height: 0 } }, 16 / 9],
  ['the picture once it has come', { source }, 3],
  ['a picture that has come before', { source }, 3],
])('a cover takes its proportions from %s', (_name, props, aspectRatio) => {
  render(
    <ThemeProvider theme={lightTheme}>
      <FlexibleCoverImage {...props} />
    </ThemeProvider>,
  );
  // Only the rows that expect 3 depend on a load; the others must have their ratio from the given
  // size alone.
  if (aspectRatio === 3) fireEvent(screen.root.children[0] as typeof screen.root, 'load', loaded);
  expect(StyleSheet.flatten(screen.root.props.style)).toMatchObject({ aspectRatio });
});

test('a cover has the proportions of its other size, which another screen has shown', () => {
  // Each call mounts a new cover, so whatever it knows of earlier pictures can't come from its own
  // state.
  const draw = (props: ComponentProps<typeof FlexibleCoverImage>) =>
    render(
      <ThemeProvider theme={lightTheme}>
        <FlexibleCoverImage {...props} />
      </ThemeProvider>,
    );
  // Two addresses of one picture: the ratio learned from the small one must serve the large one
  // before that has loaded.
  const small = { uri: 'https://a.example/small.png' };
  const large = { uri: 'https://a.example/large.png' };
  draw({ source: small });
  fireEvent(screen.root.children[0] as typeof screen.root, 'load', loaded);
  draw({ source: large, smallSource: small });
  expect(screen.root).toHaveStyle({ aspectRatio: 3 });

  // The server may cut them in different ways: each keeps its own as soon as it is known.
  const size = { source: { width: 200, height: 100 } };
  fireEvent(screen.root.children[0] as typeof screen.root, 'load', size);
  expect(screen.root).toHaveStyle({ aspectRatio: 2 });
  // Still 3: the load of the large picture, 200 by 100, must not replace the ratio of the small
  // one.
  draw({ source: small });
  expect(screen.root).toHaveStyle({ aspectRatio: 3 });
});

// Against the place of 16:9, a ratio of 1.5 loses about 0.16 of a side and 1170 by 878 about
// 0.2504, both under the limit of 0.26. A square loses about 0.44 and has to stand whole.
test.each([
  [1200, 800, 'cover'],
  // 4:3, rounded to whole pixels.
  [1170, 878, 'cover'],
  [900, 900, 'contain'],
])('a new cover in a feed, %d × %d, keeps the height of its place: %s', (width, height, fit) => {
  // Tests have no layout, so the answer is made up: left 20, top 200, width 353, height 199. That
  // top puts the frame in sight, where its height must not jump.
  jest
    .spyOn(View.prototype, 'measureInWindow')
    .mockImplementation((answer) => answer(20, 200, 353, 199));
  render(
    <ThemeProvider theme={lightTheme}>
      <FlexibleCoverImage isInFeed source={{ uri: `https://a.example/${width}.png` }} />
    </ThemeProvider>,
  );
  // A function, because the props have to be read again after the load has drawn the picture anew.
  const picture = () => screen.root.children[0] as typeof screen.root;
  fireEvent(picture(), 'load', { source: { width, height } });
  expect(picture().props.contentFit).toBe(fit);
  expect(screen.root).toHaveStyle({ aspectRatio: 16 / 9 });
});

test('a row that a list uses again takes the proportions of its new cover', () => {
  const cover = (uri: string, width: number) => (
    <ThemeProvider theme={lightTheme}>
      <FlexibleCoverImage source={{ uri }} imageSize={{ width, height: 100 }} />
    </ThemeProvider>
  );
  render(cover('https://a.example/1.png', 200));
  // Drawing again keeps the mounted component and its state, as a recycled row does; the ratio
  // must still go from 2 to 4.
  screen.rerender(cover('https://a.example/2.png', 400));
  expect(StyleSheet.flatten(screen.root.props.style)).toMatchObject({ aspectRatio: 4 });
});

test('a picture that failed is asked for again once the device finds a network', () => {
  render(
    <ThemeProvider theme={lightTheme}>
      <LazyImage source={source} pictureTestID="picture" />
    </ThemeProvider>,
  );
  const asked = () => screen.getByTestId('picture').props.source;
  const drawn = asked();
  fireEvent(screen.getByTestId('picture'), 'error', { nativeEvent: {} });
  expect(asked()).not.toEqual(drawn);
  // The manager tells its listeners of changes only, so it must go offline first for the return to
  // count.
  act(() => onlineManager.setOnline(false));
  act(() => onlineManager.setOnline(true));
  expect(asked()).toEqual(drawn);
});

/**
 * Both parts are needed for a lock; the rows below take away one at a time.
 */
const locked = { policies: { can_view_space: false }, show_lock_icon_for_non_members: true };

// The lock wins over an emoji, and the last row expects text because a dark picture alone is no
// use outside dark mode.
test.each([
  [undefined, 'empty'],
  [{ emoji: '🎨', ...locked }, 'lock'],
  [{ emoji: '🎨', ...locked, show_lock_icon_for_non_members: false }, 'text'],
  [{ emoji: '🎨', ...locked, policies: undefined }, 'text'],
  [{ emoji: '🎨', custom_emoji_url: 'https://a.example/1.png' }, 'light-custom'],
  [{ emoji: '🎨', custom_emoji_dark_url: 'https://a.example/1.png' }, 'text'],
])('the emoji of %j is drawn as %s', (space, kind) => {
  render(
    <ThemeProvider theme={lightTheme}>
      <SpaceEmoji source={space} />
    </ThemeProvider>,
  );
  expect(screen.getByTestId(`space-emoji-container-${kind}`)).toBeTruthy();
});
