import { StyleSheet, View } from 'react-native';

import { Skeleton } from './Skeleton';

export function NotificationSkeleton() {
  return (
    <View style={styles.list} testID="notification-skeleton">
      {Array.from({ length: 8 }, (_, index) => (
        <View key={index} style={styles.row}>
          <Skeleton.Shape size={44} borderRadius={99} />
          <View style={styles.column}>
            <Skeleton.Row height={12} />
            <Skeleton.Row height={12} />
            <Skeleton.Row width={80} height={10} />
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, paddingTop: 8 },
  row: { flexDirection: 'row', paddingVertical: 12, paddingHorizontal: 20 },
  column: { flex: 1, justifyContent: 'space-evenly' },
});
