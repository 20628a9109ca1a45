import { View } from 'react-native';

import { pressByKey } from './pressByKey.web';
import type { RootLayoutProps } from './types';

/**
 * The navigator takes screens that others cover out of the page's layout. Their lists would start
 * at the top again, where a phone's keep their place. A browser passes over hidden content, also
 * over what makes itself visible as it fades in. A rule for all that lies inside would do the same,
 * but have every element in the page styled anew whenever the style of one above it changes.
 */
const COVERED_SCREENS = `[aria-hidden="true"][style*="display: none"] {
  display: flex !important;
  visibility: hidden !important;
  content-visibility: hidden;
}`;

/** The header of a screen without a title has an empty one, which a screen reader would stop at. */
const EMPTY_TITLES = `h1:empty { display: none; }`;

/**
 * In a row or a centred column a browser leaves a text as wide as its longest word, such as an
 * address in place of a name, where a phone breaks the word.
 */
const LONG_WORDS = `:where([dir="auto"]) { max-width: 100%; }`;

/** A browser moves its page above the keyboard and tells gestures apart without a root of ours. */
export function RootLayout({ backgroundColor, children }: RootLayoutProps) {
  return (
    <View {...{ onKeyDown: pressByKey }} style={{ flex: 1, backgroundColor }}>
      <style href="covered-screens" precedence="default">
        {COVERED_SCREENS + EMPTY_TITLES + LONG_WORDS}
      </style>
      {children}
    </View>
  );
}
