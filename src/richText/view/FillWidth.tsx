import { StyleSheet, View } from 'react-native';

/**
 * Within a frame that is as wide as its place. A place that hugs its content, such as a list item,
 * would otherwise find nothing to hug, and the frame would get no width at all.
 */
export const FillWidth = () => <View style={styles.wide} />;

const styles = StyleSheet.create({ wide: { width: 2000, height: 0 } });
