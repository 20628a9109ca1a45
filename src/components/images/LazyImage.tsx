import { Image, type ImageProps } from 'expo-image';
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTheme } from 'styled-components/native';

import { GifBadge } from './GifBadge';
import { getUri, isSameSource, type PictureSource } from './pictureSource';

/** Soft greys, shown wherever a picture has no small version of its own. */
const PLACEHOLDER_BLURHASH =
  '|rF?hV%2WCj[ayj[a|j[az_NaeWBj@ayfRayfQfQM{M|azj[azf6fQfQfQIpWXofj[ayj[j[fQayWCoeoeaya}j[ayfQa{oLj?j[WVj[ayayj[fQoff7azayj[ayj[j[ayofayayayj[fQj[ayayj[ayfjj[j[ayjuayj[';

export type LazyImageProps = Omit<ImageProps, 'source' | 'style'> & {
  source: PictureSource;
  smallSource?: PictureSource;
  /** Dims the picture, for example while it uploads. */
  hasOpacity?: boolean;
  /** The content type as the server gives it. */
  imageType?: string;
  style?: StyleProp<ViewStyle>;
};

/** The one way to draw a remote picture. */
export const LazyImage = memo(function LazyImage({
  source,
  smallSource,
  hasOpacity = false,
  imageType,
  style,
  testID,
  ...imageProps
}: LazyImageProps) {
  const { grays } = useTheme();
  return (
    <View style={[styles.frame, { backgroundColor: grays.quinary }, style]} testID={testID}>
      <Image
        source={source}
        placeholder={smallSource ?? PLACEHOLDER_BLURHASH}
        contentFit="cover"
        placeholderContentFit="cover"
        cachePolicy="memory-disk"
        transition={null}
        recyclingKey={getUri(source)}
        {...imageProps}
        style={[styles.picture, hasOpacity && styles.dimmed]}
      />
      {imageType?.includes('gif') && <GifBadge />}
    </View>
  );
}, isSamePicture);

/** Callbacks and settings may be new at each draw; only these change what is seen. */
function isSamePicture(before: LazyImageProps, after: LazyImageProps) {
  return (
    isSameSource(before.source, after.source) &&
    isSameSource(before.smallSource, after.smallSource) &&
    before.recyclingKey === after.recyclingKey &&
    before.hasOpacity === after.hasOpacity &&
    before.imageType === after.imageType &&
    before.style === after.style
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  dimmed: { opacity: 0.3 },
});
