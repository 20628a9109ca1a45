import { Pressable } from 'react-native';

import { ThreeDotsIcon } from '@/components/icons/ThreeDotsIcon';
import { useTheme } from '@/components/theme/useTheme';

export function CommentOptionsButton({ onPress }: { onPress: () => void }) {
  const { labels } = useTheme();
  return (
    <Pressable
      accessibilityLabel="Comment Options"
      accessibilityRole="button"
      hitSlop={12}
      onPress={onPress}
      style={{ padding: 2 }}
    >
      <ThreeDotsIcon size={16} color={labels.tertiary} />
    </Pressable>
  );
}
