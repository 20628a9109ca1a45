import { atom, getDefaultStore, useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View, type ViewStyle } from 'react-native';

/** The longest time between the two taps of a double tap. */
const SHIELDED_MS = 300;

/** The second tap lands within a finger's width of the first, to whichever side. */
const REACH = 24;

/** Where a finger was put down last; with a mouse, the whole app. Before the first press, nothing. */
let touchedArea: ViewStyle | undefined;

/** Told of each touch, also of those in sheets and questions. */
export function noteTouch({ nativeEvent: { touches } }: GestureResponderEvent) {
  const { pageX, pageY } = touches[0]!;
  touchedArea = { left: pageX - REACH, top: pageY - REACH, width: 2 * REACH, height: 2 * REACH };
}

/** Nobody sees faster that a screen has opened or a list has scrolled, and finds what lies there by now. */
const SPOT_MS = 800;

let spot: { until: number; area: ViewStyle } | undefined;

/**
 * Called when a press has opened a screen, or brought something else under the finger that looks alike.
 * Whoever finds the press too slow presses once more.
 */
export function shieldSpot(duration = SPOT_MS) {
  if (touchedArea) spot = { until: performance.now() + duration, area: touchedArea };
  raiseShield();
}

/**
 * For `PressFilter`: an impatient second tap was aimed at what lay there before, and would answer an
 * invitation, or somebody else's comment. It comes later than that of a double tap.
 */
export function isSpotShielded({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
  if (!spot || performance.now() > spot.until) return false;
  const { left, top } = spot.area;
  return isWithinReach(pageX, left) && isWithinReach(pageY, top);
}

const isWithinReach = (position: number, start: ViewStyle['left']) =>
  typeof start === 'number' && position >= start && position <= start + 2 * REACH;

/** Told of each press of a mouse, which may also be what a browser makes of a touch. */
export const noteMouse = () => {
  touchedArea ??= {};
};

const shieldedArea = atom<ViewStyle>({});

/** For whatever tells by an event that something else lies under the finger now. */
export const raiseShield = () => {
  if (touchedArea) getDefaultStore().set(shieldedArea, { ...touchedArea });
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

/**
 * For what opens above the page, except in a window of its own, which the shield cannot cover; and for
 * what takes the place of another page that had the same buttons.
 */
export const useShieldAtFirst = () => useEffect(raiseShield, []);

/** For what goes at once and leaves the page below it bare. */
export const useShieldAfterwards = () => useEffect(() => raiseShield, []);

const styles = StyleSheet.create({
  // On a phone gestures pass through a view without a background.
  shield: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.004)' },
});
