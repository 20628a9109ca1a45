import { StyleSheet, View } from 'react-native';

import { BaseSkeleton, Skeleton } from '@/components/skeleton/Skeleton';
import { withOpacity } from '@/components/theme/colors';
import { useTheme } from '@/components/theme/useTheme';

export function ModerationContextSkeleton() {
  const { messaging } = useTheme();
  return (
    <View style={styles.sheet}>
      <Reporter />
      {['100%', '92%', '96%', '60%'].map((width) => (
        <BaseSkeleton key={width} width={width as `${number}%`} height={12} radius={4} />
      ))}
      <View style={styles.second}>
        <Reporter />
      </View>
      <View style={styles.buttons}>
        <View style={styles.button}>
          <BaseSkeleton width="100%" height={36} radius={18} shouldAddMargin={false} />
        </View>
        <View
          style={[
            styles.button,
            { height: 36, borderRadius: 18, backgroundColor: withOpacity(messaging.red, 0.5) },
          ]}
        />
      </View>
    </View>
  );
}

const Reporter = () => (
  <View style={styles.reporter}>
    <Skeleton.Shape size={32} borderRadius={16} />
    <View>
      <Skeleton.Row width={120} height={10} />
      <Skeleton.Row width={180} height={10} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  sheet: { flex: 1, padding: 20 },
  reporter: { flexDirection: 'row', alignItems: 'center', marginBottom: 8 },
  second: { marginTop: 24 },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 'auto' },
  button: { flex: 1 },
});
