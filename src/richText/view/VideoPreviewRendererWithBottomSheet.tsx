import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { LazyImage } from '@/components/images/LazyImage';
import { useTheme } from '@/components/theme/useTheme';
import { t } from '@/i18n/translate';
import { useVideoFrame } from '@/richText/view/video/useVideoFrame';
import { VideoBadge } from '@/richText/view/video/VideoBadge';

import { getAspectRatio } from './aspectRatio';
import { FillWidth } from './FillWidth';
import { useLongPress } from './longPress';
import { useScreenName } from './screenName';
import { readAttribute, type TagProps } from './tagProps';

/** Cards of a space open their post; in the chat of a space a video opens itself. */
const takesTaps = (screenName: string) =>
  !screenName.includes('Space') || screenName === 'ChatSpaceScreen';

/** A video as a tile that opens the full-screen player. */
export const VideoPreviewRendererWithBottomSheet = memo(
  function VideoPreviewRendererWithBottomSheet({ tnode }: TagProps<'video'>) {
    const { attributes } = tnode;
    const { background } = useTheme();
    const navigation = useNavigation();
    const screenName = useScreenName();
    const onLongPress = useLongPress();
    const thumbnail = readAttribute(attributes.thumbnail);
    const frame = useVideoFrame(readAttribute(attributes.src), !thumbnail);
    const image = frame || thumbnail;

    const aspectRatio = getAspectRatio(attributes.width, attributes.height);

    const openVideo = () =>
      navigation.navigate('FullScreenModalNavigator', {
        screen: 'FullScreenVideo',
        params: { tnode },
      });
    const tile = (
      <>
        <FillWidth />
        {/* Its height is known at once: in a list, nothing moves when the picture comes. */}
        <View testID="video-place" style={{ aspectRatio, backgroundColor: background.tertiary }} />
        {image ? (
          <View style={StyleSheet.absoluteFill}>
            <LazyImage
              source={{ uri: image }}
              style={[styles.picture, { backgroundColor: background.tertiary }]}
            />
            <VideoBadge inset={4} opacity={0.5} />
          </View>
        ) : null}
      </>
    );
    // A disabled button would keep the taps from what is around it.
    if (attributes.disabled === 'true' || !takesTaps(screenName)) {
      return <View style={styles.tile}>{tile}</View>;
    }
    return (
      <Pressable
        accessibilityLabel={t('video.video')}
        accessibilityRole="button"
        onPress={openVideo}
        onLongPress={onLongPress}
        style={styles.tile}
      >
        {tile}
      </Pressable>
    );
  },
);

const styles = StyleSheet.create({
  tile: { width: '100%', maxHeight: 264, borderRadius: 8, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
});
