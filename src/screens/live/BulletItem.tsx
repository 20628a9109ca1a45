import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';

export function BulletItem({ children }: { children: string }) {
  const { labels } = useTheme();
  return (
    <View style={styles.row}>
      <Display type="body" color={labels.quaternary} textAlign="left">
        •
      </Display>
      <View style={styles.text}>
        <Display type="subhead" color={labels.secondary} textAlign="left">
          {children}
        </Display>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  text: { flexShrink: 1 },
});
