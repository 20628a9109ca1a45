/*
 * Checks the colour functions of RoundedButton as plain calls, with nothing rendered. A table
 * takes each variant through the light and the dark theme, and two further tests cover the faded
 * fill and the label on a caller's own fill.
 */
import { darkTheme, lightTheme } from '../theme/theme';
import {
  getBackgroundColor,
  getPressedBackgroundColor,
  getTextColor,
  RoundedButtonVariants,
} from './roundedButtonColors';

const { primary, secondary, plain, danger, highlight, translucent } = RoundedButtonVariants;

// After the scheme come fill, pressed fill, label and disabled label. A transparent fill turns
// into the tertiary background when pressed, which is why the plain rows repeat the secondary fill
// there.
test.each([
  [primary, 'light', '#000000', '#333333', '#F0F3F5', '#f0f3f599'],
  [primary, 'dark', '#F0F3F5', '#d8dfe5', '#2B2E33', '#2b2e3399'],
  [secondary, 'light', '#F0F3F5', '#d8dfe5', '#191B1F', '#191b1f99'],
  [secondary, 'dark', '#2B2E33', '#181a1d', '#F0F3F5', '#f0f3f599'],
  [plain, 'light', 'transparent', '#F0F3F5', '#F0F3F5', '#f0f3f599'],
  [plain, 'dark', 'transparent', '#2B2E33', '#F0F3F5', '#f0f3f599'],
  [danger, 'light', '#e02f2f', '#c81e1e', '#F0F3F5', '#f0f3f599'],
  [danger, 'dark', '#FF453A', '#ff1e11', '#F0F3F5', '#f0f3f599'],
  [highlight, 'light', '#FDEDC2', '#fce19a', '#191B1F', '#191b1f99'],
  [highlight, 'dark', '#665B3A', '#4c442b', '#F0F3F5', '#f0f3f599'],
  [translucent, 'light', '#adb8c233', '#96a4b133', '#191B1F', '#191b1f99'],
  [translucent, 'dark', '#adb8c233', '#96a4b133', '#F0F3F5', '#f0f3f599'],
])('variant %i in the %s scheme', (variant, scheme, fill, pressed, label, disabledLabel) => {
  const theme = scheme === 'dark' ? darkTheme : lightTheme;
  const look = { theme, variant };
  expect(getBackgroundColor(look)).toBe(fill);
  expect(getPressedBackgroundColor(theme, fill)).toBe(pressed);
  expect(getTextColor(look)).toBe(label);
  expect(getTextColor({ ...look, isDisabled: true })).toBe(disabledLabel);
});

test('only the primary fill fades when disabled', () => {
  const look = { theme: lightTheme, isDisabled: true };
  expect(getBackgroundColor({ ...look, variant: primary })).toBe('#00000099');
  expect(getBackgroundColor({ ...look, variant: secondary })).toBe('#F0F3F5');
});

test('the label of an own fill is readable, unless the brand has a label colour', () => {
  // White is light, so the light theme's dark primary label is the one expected.
  const look = { variant: primary, backgroundColor: 'white' };
  expect(getTextColor({ ...look, theme: lightTheme })).toBe('#191B1F');
  // Built as a copy, since the shared theme object must stay unchanged for other tests.
  const branded = { ...lightTheme, labels: { ...lightTheme.labels, button: '#123456' } };
  expect(getTextColor({ ...look, theme: branded })).toBe('#123456');
});
