import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { column } from '@/components/containers/column';
import { SkeletonRow, SkeletonShape } from '@/components/skeleton/Skeleton';

type BarProps = { width: number; height: number };

const Bar = (size: BarProps) => <SkeletonRow {...size} shouldAddMargin={false} />;
const Box = (size: BarProps) => (
  <SkeletonShape {...size} borderRadius={8} shouldAddMargin={false} />
);

/** The outline of a course while it loads. */
export function CourseSkeleton() {
  const window = useWindowDimensions();
  const width = Math.min(window.width, column.maxWidth);
  const boxWidth = width - 2 * INSET;
  return (
    <View testID="course-skeleton" style={styles.page}>
      <View style={styles.start}>
        <Bar width={0.7 * width} height={30} />
        <SkeletonShape width={220} height={50} borderRadius={25} shouldAddMargin={false} />
      </View>
      <View style={styles.progress}>
        <Bar width={200} height={25} />
        <Box width={boxWidth} height={75} />
      </View>
      <View style={styles.headings}>
        <Bar width={200} height={25} />
        <Bar width={220} height={25} />
      </View>
      <View style={styles.section}>
        <Box width={boxWidth} height={50} />
        {Array.from({ length: 4 }, (_, index) => (
          <Bar key={index} width={124} height={16} />
        ))}
      </View>
    </View>
  );
}

const INSET = 20;

const styles = StyleSheet.create({
  page: { ...column, paddingHorizontal: INSET, paddingTop: 32 },
  start: { alignItems: 'center', gap: 18 },
  progress: { gap: 12, marginTop: 56 },
  headings: { gap: 12, marginTop: 40 },
  section: { gap: 12, marginTop: 24 },
});
