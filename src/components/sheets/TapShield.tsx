import { atom, useAtomValue, useSetAtom } from 'jotai';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** The longest time between the two taps of a double tap. */
const SHIELDED_MS = 300;

const shieldCount = atom(0);
const raise = (count: number) => count + 1;

/**
 * Swallows the second tap of a double tap: for a moment it covers the app when something has opened
 * or closed under the finger, where that tap would press whatever is there by now.
 */
export function TapShield() {
  const count = useAtomValue(shieldCount);
  const [loweredCount, setLoweredCount] = useState(count);
  useEffect(() => {
    const timer = setTimeout(() => setLoweredCount(count), SHIELDED_MS);
    return () => clearTimeout(timer);
  }, [count]);
  return count === loweredCount ? null : <View style={styles.shield} />;
}

/**
 * For what opens above the page, except in a window of its own, which the shield cannot cover; and for
 * what takes the place of another page that had the same buttons.
 */
export function useShieldAtFirst() {
  const setCount = useSetAtom(shieldCount);
  useEffect(() => setCount(raise), [setCount]);
}

/** For whatever tells by an event that something else lies under the finger now. */
export function useRaiseShield() {
  const setCount = useSetAtom(shieldCount);
  return useCallback(() => setCount(raise), [setCount]);
}

/** For what goes at once and leaves the page below it bare. */
export function useShieldAfterwards() {
  const setCount = useSetAtom(shieldCount);
  useEffect(() => () => setCount(raise), [setCount]);
}

const styles = StyleSheet.create({
  // On a phone gestures pass through a view without a background.
  shield: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.004)' },
});
