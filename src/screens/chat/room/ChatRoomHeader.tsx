import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTheme } from '@/components/theme/useTheme';
import { BarTexts } from '@/components/typography/textGrowth';
import { BackButton } from '@/screens/shared/header/BackButton';

type ChatRoomHeaderProps = {
  title: ReactNode;
  right?: ReactNode;
  /** Under the header's row. */
  children?: ReactNode;
};

/** Lies over the top of a room's messages. */
export function ChatRoomHeader({ title, right, children }: ChatRoomHeaderProps) {
  const { background, border } = useTheme();
  const { top } = useSafeAreaInsets();
  return (
    <View
      style={[styles.header, { backgroundColor: background.primary, borderColor: border.primary }]}
    >
      <View style={[styles.row, { height: top + 55, paddingTop: top + 10 }]}>
        <View style={styles.side}>
          <BackButton />
        </View>
        <View style={styles.center}>
          <BarTexts>{title}</BarTexts>
        </View>
        <View style={[styles.side, styles.right]}>{right}</View>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 8,
    paddingRight: 20,
    paddingBottom: 8,
  },
  side: { flex: 1, alignItems: 'flex-start' },
  center: { flex: 4, alignItems: 'center' },
  right: { alignItems: 'flex-end' },
});
