import { StyleSheet, View } from 'react-native';

import { CheckIcon } from '@/components/icons/CheckIcon';
import { useTheme } from '@/components/theme/useTheme';

/** The check mark on the button of a completed lesson. */
export function CompletedMark() {
  const { labels } = useTheme();
  return (
    <View style={[styles.ring, { borderColor: labels.primary }]}>
      <CheckIcon size={10} color={labels.primary} />
    </View>
  );
}

const styles = StyleSheet.create({
  ring: {
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
  },
});
