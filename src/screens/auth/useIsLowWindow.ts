import { useWindowDimensions } from 'react-native';

/** Beside an open keyboard or another app there is room for the form, but not for its decoration. */
export const useIsLowWindow = () => useWindowDimensions().height < 480;
