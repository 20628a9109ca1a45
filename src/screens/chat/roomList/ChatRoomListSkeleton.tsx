import { StyleSheet, View } from 'react-native';

import { Skeleton } from '@/components/skeleton/Skeleton';
import { scale } from '@/components/typography/scale';

export const ChatRoomListSkeleton = () =>
  Array.from({ length: 10 }, (_, index) => (
    <View key={index} style={styles.row}>
      <Skeleton.Shape size={scale(40)} borderRadius={99} shouldAddMargin={false} />
      <View style={styles.texts}>
        <Skeleton.Row width="100%" height={12} shouldAddMargin={false} />
        <Skeleton.Row width={100} height={10} shouldAddMargin={false} />
      </View>
    </View>
  ));

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: scale(12),
    paddingHorizontal: 20,
  },
  texts: { flex: 1, gap: 8 },
});
