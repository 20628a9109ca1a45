import { useWindowDimensions } from 'react-native';

const BACK_BUTTON = 64;

/** How wide a centred title may be before it runs beneath the back button. */
export const useTitleWidth = () => useWindowDimensions().width - 2 * BACK_BUTTON;
