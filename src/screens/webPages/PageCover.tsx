import { StyleSheet, View } from 'react-native';

import { Spinner } from '@/components/buttons/Spinner';

/** Lies above a page in which nothing can be done now. */
export const PageCover = () => (
  <View style={styles.cover}>
    <Spinner size="large" />
  </View>
);

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
