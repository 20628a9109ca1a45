import { useHeaderHeight } from '@react-navigation/elements';
import { StyleSheet, View } from 'react-native';

import { column } from '@/components/containers/column';
import { Skeleton } from '@/components/skeleton/Skeleton';

const ROWS = [0, 1, 2, 3];

/** Holds the places of a member's page. */
export function MemberSkeleton() {
  const headerHeight = useHeaderHeight();
  return (
    <View style={[styles.page, { marginTop: headerHeight }]} testID="member-skeleton">
      <Skeleton.Shape size={160} borderRadius={80} shouldAddMargin={false} />
      <View />
      <Skeleton.Row width={124} height={16} shouldAddMargin={false} />
      <Skeleton.Row width={300} height={12} shouldAddMargin={false} />
      <Skeleton.Shape width={200} height={50} borderRadius={25} shouldAddMargin={false} />
      <Skeleton.Row width={165} height={12} shouldAddMargin={false} />
      <Skeleton.Row width={165} height={12} shouldAddMargin={false} />
      <View style={styles.rows}>
        {ROWS.map((row) => (
          <Skeleton.Row key={row} width={124} height={16} shouldAddMargin={false} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { ...column, alignItems: 'center', gap: 18 },
  rows: { alignSelf: 'flex-start', gap: 32, marginTop: 110, paddingHorizontal: 20 },
});
