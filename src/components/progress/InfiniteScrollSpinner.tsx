import { StyleSheet, View } from 'react-native';

import { Spinner } from '../buttons/Spinner';

/** Closes a list while its next page loads. */
export function InfiniteScrollSpinner() {
  return (
    <View testID="infinite-scroll-spinner" style={styles.row}>
      <Spinner />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: 60, justifyContent: 'center' },
});
