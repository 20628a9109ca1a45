import { darkTheme, lightTheme } from '../theme/theme';
import { getPillTextColor } from './pillTextColor';

const { labels: onLight, invertedLabels: onDark } = lightTheme;
const { labels: onDarkInDark, invertedLabels: onLightInDark } = darkTheme;

test.each([
  ['light', 'transparent', true, onLight.primary],
  ['light', 'transparent', false, onLight.secondary],
  ['light', '#000000', true, onDark.primary],
  ['light', '#000000', false, onDark.secondary],
  // Barely visible, and still black by its tone.
  ['light', '#00000010', true, onDark.primary],
  ['dark', 'transparent', true, onDarkInDark.primary],
  ['dark', '#adb8c233', false, onDarkInDark.secondary],
  ['dark', '#F0F3F5', true, onLightInDark.primary],
  ['dark', '#F0F3F5', false, onLightInDark.secondary],
])('in the %s scheme on %s (active: %s)', (scheme, fill, isActive, color) => {
  const isSystemDark = scheme === 'dark';
  const theme = isSystemDark ? darkTheme : lightTheme;
  expect(getPillTextColor({ theme, isSystemDark, fill, isActive })).toBe(color);
});

test("a brand's label colour wins on the brand's own fill, and nowhere else", () => {
  const theme = { ...lightTheme, labels: { ...lightTheme.labels, button: '#123456' } };
  const look = { theme, isSystemDark: false, isActive: true, textColor: '#ffffff' };
  expect(getPillTextColor({ ...look, fill: theme.background.brand })).toBe('#123456');
  expect(getPillTextColor({ ...look, fill: '#000000' })).toBe('#ffffff');
});
