import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

type EventInfoRowProps = { icon: ReactNode; children: ReactNode; onPress?: () => void };

/** A fact about an event beside its icon. */
export function EventInfoRow({ icon, children, onPress }: EventInfoRowProps) {
  return (
    <View style={styles.row}>
      <View style={styles.icon}>{icon}</View>
      <Pressable
        accessibilityRole={onPress ? 'link' : undefined}
        disabled={!onPress}
        onPress={onPress}
        style={styles.texts}
      >
        {children}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingRight: 12 },
  // As wide as the widest icon, so that the texts stand below each other.
  icon: { width: 20, alignItems: 'center', marginTop: 3 },
  texts: { flexShrink: 1, alignItems: 'flex-start', gap: 4, paddingLeft: 12 },
});
