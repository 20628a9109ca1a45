import { memo } from 'react';
import { Pressable, StyleSheet, View, type ViewStyle } from 'react-native';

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
  accessibilityLabel?: string;
  testID?: string;
  /** Of the face, for which it may set another size. */
  style?: ViewStyle;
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
  accessibilityLabel = 'Profile Image',
  testID,
  style,
}: PhotoProfileProps) {
  const { background, messaging } = useTheme();
  const { hasFailed, reportFailure } = usePictureFailure(source);

  const side = getPhotoSize(size);
  const dotColor = { online: messaging.green, idle: messaging.orange }[status ?? ''];
  const isFramed = Boolean(onPress || dotColor);
  const frame = { testID: testID ?? `${name}-profile-wrapper`, accessibilityLabel };
  const look = [
    styles.face,
    {
      width: side,
      height: side,
      borderWidth: hasBorder ? borderWidth : 0,
      borderColor: background.primary,
    },
    style,
  ];

  const face =
    source && getPictureKey(source) && !hasFailed ? (
      <LazyImage
        {...(!isFramed && frame)}
        source={source}
        smallSource={smallSource}
        // Lists are full of avatars; until one has come, its frame is enough.
        {...(!smallSource && { placeholder: null })}
        contentFit="contain"
        onError={reportFailure}
        style={look}
        pictureTestID={`${name}-profile-image`}
      />
    ) : (
      <View
        {...(!isFramed && frame)}
        accessibilityRole={isFramed ? undefined : 'image'}
        style={[look, { backgroundColor: fallBackImageColor ?? stringToHslColor(name) }]}
      >
        <Initials name={name} size={size} isFull={isFull} />
      </View>
    );
  // Most avatars are nothing but a face.
  if (!isFramed) return face;

  const content = (
    <>
      {face}
      {dotColor && (
        <View style={styles.status}>
          <RoundDot size={12} backgroundColor={dotColor} hasBorder />
        </View>
      )}
    </>
  );
  return onPress ? (
    <Pressable
      {...frame}
      accessibilityRole="button"
      hitSlop={10}
      onPress={onPress}
      style={({ pressed }) => pressed && styles.pressed}
    >
      {content}
    </Pressable>
  ) : (
    <View {...frame} accessibilityRole="image">
      {content}
    </View>
  );
});

const styles = StyleSheet.create({
  face: {
    borderRadius: 9999,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.6 },
  status: { position: 'absolute', right: -2, bottom: -2 },
});
