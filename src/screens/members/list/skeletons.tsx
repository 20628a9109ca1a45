import { ScrollView, StyleSheet, View } from 'react-native';

import { Skeleton } from '@/components/skeleton/Skeleton';

const ROWS = Array.from({ length: 10 }, (_, index) => index);

const FACE = { size: 36, borderRadius: 16 };

export const MemberDirectoryTemplateSkeleton = ({ face = FACE }) => (
  <View style={styles.rows}>
    {ROWS.map((index) => (
      <View key={index} style={styles.row}>
        <Skeleton.Shape {...face} shouldAddMargin={false} />
        <View style={styles.texts}>
          <Skeleton.Row width={56} height={11} shouldAddMargin={false} />
          <Skeleton.Row width={115} height={11} shouldAddMargin={false} />
        </View>
      </View>
    ))}
  </View>
);

/** Stands for the chips that filter the directory. */
export const MemberFiltersSkeleton = () => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={styles.filters}
  >
    {ROWS.slice(0, 3).map((index) => (
      <Skeleton.Shape
        key={index}
        width={70}
        height={36}
        borderRadius={16}
        shouldAddMargin={false}
      />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  rows: { gap: 24, marginTop: 8, marginLeft: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { gap: 10 },
  filters: { gap: 8, paddingVertical: 10, paddingHorizontal: 20 },
});
