import { StyleSheet, View } from 'react-native';

import { Skeleton } from '@/components/skeleton/Skeleton';
import { Divider } from '@/components/stacks/Divider';
import { useTheme } from '@/components/theme/useTheme';

const BLOCKS = Array.from({ length: 9 }, (_, index) => index);

export function AllChatThreadsScreenSkeleton() {
  const { background } = useTheme();
  return (
    <View style={[styles.screen, { backgroundColor: background.primary }]}>
      {BLOCKS.map((index) => (
        <View key={index} style={styles.block}>
          <Skeleton.Row width={200} height={12} shouldAddMargin={false} />
          <MessagePlaceholder />
          <MessagePlaceholder />
        </View>
      ))}
      <Divider />
    </View>
  );
}

const MessagePlaceholder = () => (
  <View style={styles.message}>
    <Skeleton.Shape size={32} borderRadius={99} shouldAddMargin={false} />
    <View style={styles.lines}>
      <Skeleton.Row width={100} height={10} shouldAddMargin={false} />
      <Skeleton.Row width="80%" height={10} shouldAddMargin={false} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  block: { gap: 16, padding: 20 },
  message: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  lines: { flex: 1, gap: 8 },
});
