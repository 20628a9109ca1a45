/*
 * Draws a place number in a fixed square, with a petalled medal behind it for places one to three.
 * The medal outlines are computed once when the module loads, so drawing a badge is a mere lookup.
 */
import { StyleSheet, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';

const SIDE = 32;

/** A rosette with so many petals. */
function drawRosette(petals: number) {
  // Angle 0 points up and angles grow clockwise; the cosine is subtracted because y grows
  // downwards in SVG. So `at(0, 13)` gives "16.00 3.00", the top of the rosette.
  const at = (angle: number, radius: number) =>
    `${(16 + radius * Math.sin(angle)).toFixed(2)} ${(16 - radius * Math.cos(angle)).toFixed(2)}`;
  const step = (2 * Math.PI) / petals;
  // Each petal is a curve between two points at radius 13, pulled outwards by a control point at
  // 18.5 halfway between them. The curve gets just part of the way there, about 15.5 with 12
  // petals, and so stays inside the box of 32 although the control point may lie outside.
  const curves = Array.from(
    { length: petals },
    (_, index) => `Q${at((index + 0.5) * step, 18.5)} ${at((index + 1) * step, 13)}`,
  );
  return `M${at(0, 13)}${curves.join('')}Z`;
}

const medals = [
  { path: drawRosette(12), fill: '#FBE7B2', color: '#9D7B2A' },
  { path: drawRosette(10), fill: '#E3E7F0', color: '#7C869E' },
  { path: drawRosette(8), fill: '#F3D6BF', color: '#8A5F3A' },
];

/** The first three places have a medal of their own. */
export function PlaceBadge({ place }: { place: number }) {
  const { labels } = useTheme();
  // Places count from 1. Place 4 reads index 3, which is undefined, so the number stands alone in
  // the plain label colour.
  const medal = medals[place - 1];
  return (
    <View style={styles.box}>
      {medal && (
        <Svg width={SIDE} height={SIDE} viewBox="0 0 32 32" style={StyleSheet.absoluteFill}>
          <Path d={medal.path} fill={medal.fill} />
        </Svg>
      )}
      <Display type="subhead-bold" color={medal?.color ?? labels.quaternary}>
        {place}
      </Display>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: SIDE, height: SIDE, alignItems: 'center', justifyContent: 'center' },
});
