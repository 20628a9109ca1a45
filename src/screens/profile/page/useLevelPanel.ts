import { useState } from 'react';
import { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

const spring = { damping: 20, stiffness: 150, mass: 0.5 };

const PANEL_SHIFT = 60;

/** The explanation of the member's level, which comes out from below the header. */
export function useLevelPanel(hasLevel: boolean) {
  const [isOpen, setIsOpen] = useState(false);
  const openness = useSharedValue(0);

  const toggle = () => {
    setIsOpen(!isOpen);
    openness.set(withSpring(isOpen ? 0 : 1, spring));
  };
  const panelStyle = useAnimatedStyle(() => ({ opacity: openness.get() }));
  // Without a level there is no panel, whose place keeps the photo clear of the header.
  const topStyle = useAnimatedStyle(() => ({
    paddingTop: hasLevel ? Math.max(0, openness.get()) * PANEL_SHIFT : PANEL_SHIFT,
  }));
  return { isOpen, toggle, panelStyle, topStyle };
}
