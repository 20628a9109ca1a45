import { StyleSheet, View } from 'react-native';

import { Skeleton } from '@/components/skeleton/Skeleton';

const CARDS = [0, 1, 2];

export const CourseDirectorySkeleton = () =>
  CARDS.map((card) => (
    <View key={card} style={styles.card}>
      <Skeleton.Shape width="100%" height={180} borderRadius={16} shouldAddMargin={false} />
      <View style={styles.texts}>
        <Skeleton.Row width={200} height={24} shouldAddMargin={false} />
        <View style={styles.group}>
          <Skeleton.Row width={250} height={16} shouldAddMargin={false} />
        </View>
        <View style={styles.counts}>
          <Skeleton.Row width={150} height={8} shouldAddMargin={false} />
        </View>
      </View>
    </View>
  ));

const styles = StyleSheet.create({
  card: { marginHorizontal: 20, marginBottom: 12 },
  texts: { marginTop: 16 },
  group: { marginTop: 4 },
  counts: { marginTop: 16 },
});
