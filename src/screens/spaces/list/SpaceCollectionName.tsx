/*
 * Lays out its children in a padded row; the caller's `style` comes last, so it wins over the one
 * set here.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

/** Around the heading of a group of spaces. */
export const SpaceCollectionName = ({ style, ...viewProps }: ViewProps) => (
  <View {...viewProps} style={[styles.heading, style]} />
);

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
    paddingVertical: 10,
    paddingHorizontal: 20,
  },
});
