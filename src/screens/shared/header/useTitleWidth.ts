import { useWindowDimensions } from 'react-native';

/** With the space that a browser's header keeps between the two. */
const BACK_BUTTON = 68;

/** How wide a title may be before the back button pushes it out of the middle. */
export const useTitleWidth = () => useWindowDimensions().width - 2 * BACK_BUTTON;
