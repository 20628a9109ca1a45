/**
 * Holds the spacing steps, the shape of a theme and its two stock versions, light and dark. Both
 * versions are typed with the same shape, so a colour name added there has to be given in both
 * before the code compiles. They share one spacing and one separators object, so a change to
 * either shows in both themes.
 */
export const spacing = {
  xxs: 2,
  xs: 4,
  sm: 8,
  md: 12,
  lg: 16,
  xl: 20,
  '2xl': 24,
  '3xl': 32,
  '4xl': 48,
  '5xl': 64,
} as const;

/** Nearly all surfaces that carry text fields or quiet buttons are tinted with this one grey. */
const separators = { translucent: '#adb8c233' };

type TierColors = { label: string; background: string };

/**
 * Demands a string for each name in the union, so a missing or misspelt key doesn't compile.
 * Whether the string is a colour isn't checked.
 */
type Colors<Name extends string> = Record<Name, string>;

export type Theme = {
  background: Colors<'primary' | 'secondary' | 'tertiary' | 'brand' | 'button'>;
  /**
   * Each stock theme repeats the other's first three backgrounds here, so changing a background
   * means changing two places to keep them alike.
   */
  invertedBackground: Colors<'primary' | 'secondary' | 'tertiary'>;
  messaging: Colors<'red' | 'orange' | 'green' | 'blue'>;
  /**
   * From primary to heptenary the greys move towards the background: paler in the light theme,
   * darker in the dark one. The dark theme's last two are both #191B1F, so they can't tell two
   * surfaces apart there.
   */
  grays: Colors<
    | 'primary'
    | 'secondary'
    | 'tertiary'
    | 'quaternary'
    | 'quinary'
    | 'senary'
    | 'heptenary'
    | 'disabled'
  >;
  labels: Colors<'primary' | 'secondary' | 'tertiary' | 'quaternary'> & {
    /** Only a branded build has a label colour of its own for brand-coloured controls. */
    button?: string;
  };
  /**
   * Not a plain copy of the other theme's labels: the light theme repeats the dark one's first
   * three, the dark theme only the light one's last two.
   */
  invertedLabels: Colors<'primary' | 'secondary' | 'tertiary' | 'quaternary'>;
  border: Colors<'primary' | 'secondary' | 'tertiary'>;
  highlight: Colors<'primary' | 'secondary'>;
  level: Record<'basic' | 'mid' | 'top', TierColors>;
  separators: Colors<'translucent'>;
  agent: Colors<'primary' | 'secondary'>;
  spacing: typeof spacing;
};

/**
 * No button label is set, so getBrandLabel gives undefined for a stock theme.
 */
export const lightTheme: Theme = {
  background: {
    primary: '#FFFFFF',
    secondary: '#F7F9FA',
    tertiary: '#F0F3F5',
    brand: '#506CF0',
    button: '#000000',
  },
  invertedBackground: { primary: '#000000', secondary: '#191B1F', tertiary: '#2B2E33' },
  messaging: { red: '#e02f2f', orange: '#f5a607', green: '#008A2F', blue: '#4262F0' },
  grays: {
    primary: '#90929D',
    secondary: '#A5A9AD',
    tertiary: '#C9CBCE',
    quaternary: '#D2D7DB',
    quinary: '#E4E7EB',
    senary: '#F0F3F5',
    heptenary: '#F7F9FA',
    disabled: '#999999',
  },
  labels: {
    primary: '#191B1F',
    secondary: '#42464D',
    tertiary: '#717680',
    quaternary: '#90929D',
  },
  invertedLabels: {
    primary: '#F0F3F5',
    secondary: '#C9CBCE',
    tertiary: '#858993',
    quaternary: '#676B74',
  },
  border: { primary: '#e4e7eb', secondary: '#717680', tertiary: '#fff' },
  highlight: { primary: '#FDF4DC', secondary: '#FDEDC2' },
  level: {
    basic: { label: '#DFA430', background: '#F8EFDD' },
    mid: { label: '#506CF0', background: '#EAEDFD' },
    top: { label: '#AC61E7', background: '#F5ECFC' },
  },
  separators,
  agent: { primary: '#674FD9', secondary: '#F6F4FD' },
  spacing,
};

export const darkTheme: Theme = {
  background: {
    primary: '#000000',
    secondary: '#191B1F',
    tertiary: '#2B2E33',
    brand: '#506CF0',
    button: '#F0F3F5',
  },
  invertedBackground: { primary: '#FFFFFF', secondary: '#F7F9FA', tertiary: '#F0F3F5' },
  messaging: { red: '#FF453A', orange: '#FF9F0A', green: '#32D74B', blue: '#496BFF' },
  grays: {
    primary: '#A5A9AD',
    secondary: '#717680',
    tertiary: '#545861',
    quaternary: '#42464D',
    quinary: '#2B2E33',
    senary: '#191B1F',
    heptenary: '#191B1F',
    disabled: '#999999',
  },
  labels: {
    primary: '#F0F3F5',
    secondary: '#C9CBCE',
    tertiary: '#858993',
    quaternary: '#A5A9AD',
  },
  invertedLabels: {
    primary: '#2B2E33',
    secondary: '#545861',
    tertiary: '#717680',
    quaternary: '#90929D',
  },
  border: { primary: '#42464D', secondary: '#D2D7DB', tertiary: '#2B2E33' },
  highlight: { primary: '#463F29', secondary: '#665B3A' },
  level: {
    basic: { label: '#E2AB40', background: '#443E32' },
    mid: { label: '#7A91FD', background: '#31374E' },
    top: { label: '#CF93FF', background: '#3E354D' },
  },
  separators,
  agent: { primary: '#8B76EE', secondary: '#1F1841' },
  spacing,
};
