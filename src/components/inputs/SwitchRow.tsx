import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { Display } from '@/components/typography/Display';

import { Switch } from './Switch';

type SwitchRowProps = Pick<
  ComponentProps<typeof Switch>,
  'value' | 'onValueChange' | 'disabled'
> & { title: string; titleColor?: string };

/** A setting that is on or off. */
export function SwitchRow({ title, titleColor, ...switchProps }: SwitchRowProps) {
  return (
    <View style={styles.row}>
      <View style={styles.title}>
        <Display color={titleColor} textAlign="left">
          {title}
        </Display>
      </View>
      <Switch {...switchProps} accessibilityLabel={title} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { flexShrink: 1 },
});
