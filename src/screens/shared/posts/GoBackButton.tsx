import { Pressable } from '@/components/buttons/Pressable';
import { ChevronLeft } from '@/components/icons/ChevronLeft';

/** Stands in the header in place of the navigator's own arrow. */
export const GoBackButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable accessibilityLabel="Navigate Up" hitSlop={12} onPress={onPress}>
    <ChevronLeft size={24} />
  </Pressable>
);
