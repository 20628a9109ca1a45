/*
 * Draws grey bars in the same Card that holds a real plan, in the order of its parts: name, price,
 * details, divider, description and button.
 */
import { StyleSheet, View } from 'react-native';

import { Skeleton } from '@/components/skeleton/Skeleton';

import { Card, Divider } from './Card';

/**
 * Returns a bare array, so each bar is a child of the card's content and gets its gap; hence no
 * margins.
 */
const Bars = ({ widths }: { widths: number[] }) =>
  widths.map((width, index) => <Skeleton.Row key={index} width={width} shouldAddMargin={false} />);

/** Stands for a plan while the app store is asked for its prices. */
export const PaywallSkeleton = () => (
  <Card>
    <Bars widths={[150]} />
    <Skeleton.Row width={200} height={40} shouldAddMargin={false} />
    <Bars widths={[150]} />
    <Divider />
    <Bars widths={[250, 200, 250, 200, 250]} />
    <View style={styles.button}>
      <Skeleton.Shape width={100} height={50} borderRadius={25} shouldAddMargin={false} />
    </View>
  </Card>
);

const styles = StyleSheet.create({ button: { alignSelf: 'flex-end' } });
