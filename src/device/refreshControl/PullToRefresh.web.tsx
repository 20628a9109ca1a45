/*
 * Adds pulling to refresh to a scroll view in a browser, drawn as this component's child.
 * `followPulls` listens to the touches on the frame and reports the distance, which becomes the
 * state `pull` and moves the indicator. Letting go at the full distance calls `onRefresh`; from
 * then on the parent's `refreshing` decides whether the indicator stays.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { t } from '@/i18n/translate';

import type { PullToRefreshProps } from './types';

/** How far the finger goes until the list refreshes when it is let go. */
const ENOUGH = 72;

type FromScrollView = { children?: ReactNode; style?: StyleProp<ViewStyle> };

/** Browsers have no such control: the scroll view hands itself over to be drawn inside this one. */
export function PullToRefresh({
  refreshing,
  onRefresh,
  enabled = true,
  tintColor,
  progressBackgroundColor,
  progressViewOffset = 0,
  children,
  style,
}: PullToRefreshProps & FromScrollView) {
  const frame = useRef<View>(null);
  const [pull, setPull] = useState(0);
  // Calls the latest `onRefresh` without being a dependency of the effect, so a new callback from
  // the parent does not replace the touch listeners during a pull.
  const refresh = useEffectEvent(() => onRefresh?.());

  useEffect(() => {
    // In a browser the `ref` of a `View` holds its DOM element.
    const element = frame.current as unknown as HTMLElement | null;
    if (!enabled || !element) return;
    return followPulls(element, { onPull: setPull, onEnough: refresh });
  }, [enabled]);

  // A pull of 36 gives an opacity of 0.5 and a shift of 9 pixels; refreshing counts as 72, which
  // gives 1 and 18.
  const distance = refreshing ? ENOUGH : pull;
  return (
    <View ref={frame} style={style}>
      {children}
      {distance > 0 && (
        <View
          pointerEvents="none"
          testID="refresh-indicator"
          style={[
            styles.indicator,
            { top: progressViewOffset, opacity: distance / ENOUGH },
            { transform: [{ translateY: distance / 4 }] },
          ]}
        >
          <View style={[styles.ground, { backgroundColor: progressBackgroundColor }]}>
            <ActivityIndicator
              accessibilityLabel={t('controls.loading')}
              animating={refreshing}
              hidesWhenStopped={false}
              color={tintColor}
            />
          </View>
        </View>
      )}
    </View>
  );
}

type Handlers = { onPull: (distance: number) => void; onEnough: () => void };

function followPulls(frame: HTMLElement, { onPull, onEnough }: Handlers) {
  // The scroll view comes first because the frame draws `children` before the indicator.
  const scroller = frame.firstElementChild as HTMLElement | null;
  // A browser on a phone would load the whole page again.
  if (scroller) scroller.style.overscrollBehaviorY = 'contain';
  // Where the finger came down, or undefined while no pull is followed.
  let start: number | undefined;
  let pull = 0;
  const moveTo = (distance: number) => {
    // Spares a render for each further move once the distance rests at 0 or `ENOUGH`.
    if (distance === pull) return;
    pull = distance;
    onPull(distance);
  };

  const begin = ({ touches }: TouchEvent) => {
    // Some browsers report a negative `scrollTop` while a list bounces at its top.
    const isAtTop = touches.length === 1 && (scroller?.scrollTop ?? 0) <= 0;
    start = isAtTop ? touches[0]?.clientY : undefined;
  };
  const move = ({ touches }: TouchEvent) => {
    if (start === undefined) return;
    const distance = (touches[0]?.clientY ?? start) - start;
    // Not a pull when the finger scrolls down first.
    if (distance < 0) start = undefined;
    // From a start at 100, a finger at 250 has gone 150, which is cut to 72; one at 90 gives 0 and
    // ends the pull.
    moveTo(Math.max(0, Math.min(distance, ENOUGH)));
  };
  const end = () => {
    // Has to come before `moveTo(0)`, which clears `pull`.
    if (pull >= ENOUGH) onEnough();
    start = undefined;
    moveTo(0);
  };

  // None of the listeners prevents the default, so the browser can scroll without waiting for
  // them.
  const options = { passive: true };
  frame.addEventListener('touchstart', begin, options);
  frame.addEventListener('touchmove', move, options);
  frame.addEventListener('touchend', end, options);
  frame.addEventListener('touchcancel', end, options);
  return () => {
    frame.removeEventListener('touchstart', begin);
    frame.removeEventListener('touchmove', move);
    frame.removeEventListener('touchend', end);
    frame.removeEventListener('touchcancel', end);
  };
}

const styles = StyleSheet.create({
  indicator: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
  // It lies over whatever stands at the top of the list.
  ground: { padding: 10, borderRadius: 20, boxShadow: '0 1px 6px rgba(0, 0, 0, 0.25)' },
});
