/*
 * Draws a row of `count` round dots, with the one at index `current`, counted from 0, in a color
 * of its own. It holds no state, so the parent has to pass the new index when the page changes.
 */
import { StyleSheet, View } from 'react-native';

import { RoundDot } from '@/components/images/RoundDot';
import { useTheme } from '@/components/theme/useTheme';

/** Which of the pages is in view. */
export function CarouselDots({ count, current }: { count: number; current: number }) {
  const { border, labels } = useTheme();
  return (
    <View style={styles.dots}>
      {Array.from({ length: count }, (_, index) => (
        <RoundDot
          key={index}
          backgroundColor={index === current ? labels.quaternary : border.primary}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8, marginTop: 12 },
});
