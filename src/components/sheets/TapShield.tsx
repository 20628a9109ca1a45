import { atom, getDefaultStore, useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View, type ViewStyle } from 'react-native';

/** The longest time between the two taps of a double tap. */
const SHIELDED_MS = 300;

/** The second tap lands within a finger's width of the first, to whichever side. */
const REACH = 24;

/** What changes later than that is no answer to the press, and no second tap follows. */
const ANSWERED_WITHIN_MS = 1000;

let latest: { at: number; area: ViewStyle } | undefined;

const note = ({ pageX, pageY }: { pageX: number; pageY: number }) => {
  const area = { left: pageX - REACH, top: pageY - REACH, width: 2 * REACH, height: 2 * REACH };
  latest = { at: performance.now(), area };
};

/** For the view around the app: it hears of each press, also of those in sheets and questions. */
export const notePresses = {
  onTouchStartCapture: ({ nativeEvent }: GestureResponderEvent) => note(nativeEvent.touches[0]!),
  onMouseDown: ({ nativeEvent }: GestureResponderEvent) => note(nativeEvent),
};

const shieldedArea = atom<ViewStyle>({});

/** Only for what all screens, all sheets and menus, or all questions pass. */
export const raiseShield = () => {
  if (latest && performance.now() - latest.at < ANSWERED_WITHIN_MS)
    getDefaultStore().set(shieldedArea, { ...latest.area });
};

/**
 * Swallows the second tap of a double tap: for a moment it covers what was touched when something has
 * opened or closed under the finger, where that tap would press whatever is there by now. Whoever taps
 * or scrolls elsewhere is heard at once.
 */
export function TapShield() {
  const area = useAtomValue(shieldedArea);
  const [loweredArea, setLoweredArea] = useState(area);
  useEffect(() => {
    const timer = setTimeout(() => setLoweredArea(area), SHIELDED_MS);
    return () => clearTimeout(timer);
  }, [area]);
  return area === loweredArea ? null : <View style={[styles.shield, area]} />;
}

const styles = StyleSheet.create({
  // On a phone gestures pass through a view without a background.
  shield: { position: 'absolute', backgroundColor: 'rgba(0, 0, 0, 0.004)' },
});
