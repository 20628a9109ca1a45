import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';

import { LazyImage } from '../images/LazyImage';
import { getPictureKey, type PictureSource } from '../images/pictureSource';
import { RoundDot } from '../images/RoundDot';
import { usePictureFailure } from '../images/usePictureFailure';
import { Initials } from './Initials';
import { getPhotoSize, type PhotoProfileSize } from './photoSize';
import { stringToHslColor } from './stringToHslColor';

type PhotoProfileProps = {
  name?: string | null;
  source?: PictureSource;
  smallSource?: PictureSource;
  size?: PhotoProfileSize;
  /** "online" and "idle" show a dot, anything else shows none. */
  status?: string | null;
  hasBorder?: boolean;
  borderWidth?: number;
  /** Stands behind the initials instead of the colour of the name. */
  fallBackImageColor?: string;
  isFull?: boolean;
  onPress?: () => void;
  testID?: string;
};

/** A member's round picture, or the initials when there is none or it fails to load. */
export const PhotoProfile = memo(function PhotoProfile({
  name,
  source,
  smallSource,
  size = 'sm',
  status,
  hasBorder = false,
  borderWidth = 2,
  fallBackImageColor,
  isFull = false,
  onPress,
  testID = `${name}-profile-wrapper`,
}: PhotoProfileProps) {
  const { background, messaging } = useTheme();
  const { hasFailed, reportFailure } = usePictureFailure(source);

  const side = getPhotoSize(size);
  const ring = { borderWidth: hasBorder ? borderWidth : 0, borderColor: background.primary };
  const dotColor = { online: messaging.green, idle: messaging.orange }[status ?? ''];

  const avatar = (
    <>
      {source && getPictureKey(source) && !hasFailed ? (
        <LazyImage
          source={source}
          smallSource={smallSource}
          contentFit="contain"
          onError={reportFailure}
          style={[styles.face, ring]}
          testID={`${name}-profile-image`}
        />
      ) : (
        <View
          style={[
            styles.face,
            ring,
            { backgroundColor: fallBackImageColor ?? stringToHslColor(name) },
          ]}
        >
          <Initials name={name} size={size} isFull={isFull} />
        </View>
      )}
      {dotColor && (
        <View style={styles.status}>
          <RoundDot size={12} backgroundColor={dotColor} hasBorder />
        </View>
      )}
    </>
  );

  const frame = {
    testID,
    accessibilityLabel: 'Profile Image',
    style: { width: side, height: side },
  };
  if (!onPress) {
    return (
      <View {...frame} accessibilityRole="image">
        {avatar}
      </View>
    );
  }
  return (
    <Pressable {...frame} accessibilityRole="button" hitSlop={10} onPress={onPress}>
      {avatar}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  face: {
    width: '100%',
    height: '100%',
    borderRadius: 9999,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  status: { position: 'absolute', right: -2, bottom: -2 },
});
