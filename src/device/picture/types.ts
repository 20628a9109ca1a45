import type { ImageProps, ImageSource } from 'expo-image';

/** What both kinds of picture can do. */
export type PictureProps = Pick<
  ImageProps,
  'accessibilityLabel' | 'contentPosition' | 'onError' | 'onLoad' | 'priority' | 'testID'
> & {
  source: ImageSource | number | null;
  /** Stands there until the picture has arrived. */
  placeholder?: ImageSource | number | null;
  contentFit?: 'contain' | 'cover' | 'fill';
  isDimmed?: boolean;
};
