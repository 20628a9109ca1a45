import type { ReactNode } from 'react';
import { type PressableProps, StyleSheet } from 'react-native';

import { Pressable } from './Pressable';

type PressableCardProps = Pick<PressableProps, 'style' | 'testID'> & {
  children: ReactNode;
  /** All that the card says. Its texts are `aria-hidden`, or they would be read once more. */
  accessibilityLabel: string;
  onPress: () => void;
};

/**
 * A card with buttons of its own, which must not stand in another button: screen readers and
 * keyboards find one button that covers the card, and then those on it. Fingers press the card itself.
 */
export const PressableCard = ({
  accessibilityLabel,
  onPress,
  children,
  ...card
}: PressableCardProps) => (
  <Pressable
    {...card}
    accessible={false}
    accessibilityRole={undefined}
    tabIndex={-1}
    onPress={onPress}
  >
    <Pressable
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
      style={StyleSheet.absoluteFill}
    />
    {children}
  </Pressable>
);
