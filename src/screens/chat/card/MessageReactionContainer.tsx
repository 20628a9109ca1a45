import { StyleSheet, TouchableOpacity, type TouchableOpacityProps } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';

type MessageReactionContainerProps = TouchableOpacityProps & { userHasReacted: boolean };

/** The pill below a message that holds one emoji; blue once the member has pressed it. */
export function MessageReactionContainer({
  userHasReacted,
  ...touchableProps
}: MessageReactionContainerProps) {
  const { grays, messaging } = useTheme();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityState={{ selected: userHasReacted }}
      aria-pressed={userHasReacted}
      hitSlop={hitSlop}
      {...touchableProps}
      style={[
        styles.pill,
        userHasReacted
          ? { borderColor: messaging.blue, backgroundColor: '#4262F014' }
          : { borderColor: grays.quinary },
      ]}
    />
  );
}

/** Up to the pill beside it. */
const hitSlop = { top: 8, bottom: 8, left: 3, right: 3 };

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    minHeight: 28,
    maxHeight: 30,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 15,
  },
});
