/*
 * Holds the place of a preferences list while it loads, with two groups that each have a title bar
 * above loading rows, eight in the first and two in the second.
 */
import { StyleSheet, View } from 'react-native';

import { ListItem } from '@/components/lists/ListItem';
import { Skeleton } from '@/components/skeleton/Skeleton';

export function NotificationPreferencesDetailsTemplateSkeleton() {
  return (
    <View style={styles.page}>
      <Placeholders rows={8} />
      <Placeholders rows={2} />
    </View>
  );
}

const Placeholders = ({ rows }: { rows: number }) => (
  <>
    <View style={styles.title}>
      <Skeleton.Row height={20} width={180} />
    </View>
    {Array.from({ length: rows }, (_, index) => (
      <ListItem key={index} isLoading />
    ))}
  </>
);

/**
 * The page doesn't scroll, so rows beyond its height are cut off.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  title: { paddingTop: 16, paddingHorizontal: 20 },
});
