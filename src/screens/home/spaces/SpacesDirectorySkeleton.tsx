import { StyleSheet, View } from 'react-native';

import { Skeleton } from '@/components/skeleton/Skeleton';

const GROUPS = [0, 1, 2, 3, 4, 5];
const ROWS = [60, 60, 80];

export const SpacesDirectorySkeleton = () => (
  <View style={styles.groups}>
    {GROUPS.map((group) => (
      <View key={group} style={styles.group}>
        <Skeleton.Row width={150} shouldAddMargin={false} />
        {ROWS.map((width, index) => (
          <View key={index} style={styles.row}>
            <Skeleton.Row width={30} shouldAddMargin={false} />
            <Skeleton.Row width={width} shouldAddMargin={false} />
          </View>
        ))}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  groups: { gap: 20, marginTop: 8, marginHorizontal: 20 },
  group: { gap: 16 },
  row: { flexDirection: 'row', gap: 12 },
});
