import { useWindowDimensions } from 'react-native';

/** What the bars of a screen leave free. */
const VISIBLE_SHARE = 0.6;

/** Of a picture or film: a phone held sideways would never show the whole of a higher one. */
export function useLargestHeight(): number | undefined {
  const { width, height } = useWindowDimensions();
  return width > height ? VISIBLE_SHARE * height : undefined;
}
