import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Label, LabelTypes } from '@/components/typography/Label';

type FileSummaryProps = {
  icon: ReactNode;
  name: string;
  /** Size and type, below the name. */
  details: string;
};

/** What a card says about a file; it fills a row. */
export function FileSummary({ icon, name, details }: FileSummaryProps) {
  const { labels } = useTheme();
  return (
    <>
      <View style={[styles.icon, { backgroundColor: labels.quaternary }]}>{icon}</View>
      <View style={styles.texts}>
        <Display type="subhead-semibold" textAlign="left" numberOfLines={1} ellipsizeMode="middle">
          {name}
        </Display>
        <Label
          type={LabelTypes.Xs}
          color={labels.tertiary}
          textAlign="left"
          numberOfLines={1}
          selectable={false}
        >
          {details}
        </Label>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
    borderRadius: 6,
  },
  texts: { flex: 1, gap: 2 },
});
