import { useNavigation } from '@react-navigation/native';
import { memo, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { LazyImage } from '@/components/images/LazyImage';
import { useTheme } from '@/components/theme/useTheme';
import { t } from '@/i18n/translate';
import { useVideoFrame } from '@/richText/view/video/useVideoFrame';
import { VideoBadge } from '@/richText/view/video/VideoBadge';
import { getAspectRatio } from '@/richText/view/video/videoSize';

import { FillWidth } from './FillWidth';
import { useScreenName } from './screenName';
import { readAttribute, type TagProps } from './tagProps';

const LARGEST_HEIGHT = 264;

type VideoTileProps = TagProps<'video'> & {
  /** Until the tile's width is known. */
  height?: number;
};

/** Cards of a space open their post; in the chat of a space a video opens itself. */
const takesTaps = (screenName: string) =>
  !screenName.includes('Space') || screenName === 'ChatSpaceScreen';

/** A video as a tile that opens the full-screen player. */
export const VideoPreviewRendererWithBottomSheet = memo(
  function VideoPreviewRendererWithBottomSheet({ tnode, height = 187 }: VideoTileProps) {
    const { attributes } = tnode;
    const { background } = useTheme();
    const navigation = useNavigation();
    const screenName = useScreenName();
    const [width, setWidth] = useState(0);
    const thumbnail = readAttribute(attributes.thumbnail);
    const frame = useVideoFrame(readAttribute(attributes.src), !thumbnail);
    const image = frame || thumbnail;

    const ratio = getAspectRatio(attributes.width, attributes.height);
    const tile = { height: Math.min(LARGEST_HEIGHT, width > 0 ? width / ratio : height) };

    const openVideo = () =>
      navigation.navigate('FullScreenModalNavigator', {
        screen: 'FullScreenVideo',
        params: { tnode },
      });
    return (
      <Pressable
        accessibilityLabel={t('video.video')}
        accessibilityRole="button"
        disabled={attributes.disabled === 'true' || !takesTaps(screenName)}
        onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setWidth(layout.width)}
        onPress={openVideo}
        style={[styles.tile, tile]}
      >
        <FillWidth />
        {image ? (
          <>
            <LazyImage
              source={{ uri: image }}
              style={[styles.picture, { backgroundColor: background.tertiary }]}
            />
            <VideoBadge inset={4} opacity={0.5} />
          </>
        ) : null}
      </Pressable>
    );
  },
);

const styles = StyleSheet.create({
  tile: { width: '100%', borderRadius: 8, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
});
