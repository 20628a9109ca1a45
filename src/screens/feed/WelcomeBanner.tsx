/*
 * Shows a space's welcome banner as a card with a cover, a title and a text, each only if there is
 * one. Pressing the texts opens the whole banner on its own screen; pressing the cover plays a
 * video or does the same as the texts. Closing is only reported through onDismissBanner, so the
 * caller has to stop rendering the banner.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { CloseSmIcon } from '@/components/icons/CloseSmIcon';
import { PlayIcon } from '@/components/icons/PlayIcon';
import { FlexibleCoverImage } from '@/components/images/FlexibleCoverImage';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Title } from '@/components/typography/Title';
import type { SpaceWelcomeBanner } from '@/data/spaces/lockScreenRecords';
import { t } from '@/i18n/translate';
import { asText } from '@/utils/asText';

type WelcomeBannerProps = ViewProps & { banner: SpaceWelcomeBanner; onDismissBanner: () => void };

/** Greets members at the top of a list until they close it. */
export function WelcomeBanner({ banner, onDismissBanner, ...cardProps }: WelcomeBannerProps) {
  const { background, border, labels } = useTheme();
  const navigation = useNavigation();
  const { title, cover_media: cover, allow_close: canClose } = banner;
  const text = getPlainText(banner);
  const hasText = Boolean(title || text);
  // A banner with nothing to show renders nothing, even if it may be closed.
  if (!hasText && !cover) return null;

  // Without a title or text, as with a lone picture, there is nothing more to read on the other
  // screen.
  const openText = () => {
    if (hasText) navigation.navigate('WelcomeBannerScreen', { banner });
  };
  // The caller's style is merged in last, so it wins over the card's own. Merging is needed
  // because the style set here replaces the one that comes with cardProps.
  return (
    <View
      {...cardProps}
      style={[
        styles.card,
        { borderColor: border.primary, backgroundColor: background.primary },
        cardProps.style,
      ]}
    >
      {cover && <Cover banner={banner} cover={cover} onOpenText={openText} />}
      {hasText && (
        <Pressable style={styles.texts} onPress={openText}>
          {title ? (
            <Title type="tertiary" color={labels.primary} textAlign="left" selectable={false}>
              {title}
            </Title>
          ) : null}
          {text ? (
            <Display textAlign="left" numberOfLines={3}>
              {text}
            </Display>
          ) : null}
        </Pressable>
      )}
      {canClose && (
        <Pressable
          accessibilityLabel={t('modal.cancel')}
          backgroundColor={labels.primary}
          hitSlop={12}
          style={styles.close}
          onPress={onDismissBanner}
        >
          <CloseSmIcon size={14} color={background.primary} />
        </Pressable>
      )}
    </View>
  );
}

/**
 * The fallback text goes first, then the plain description; an empty one is passed over like a
 * missing one. Line breaks become spaces so that the preview's three lines aren't spent on them.
 * '\r\n' is matched before its halves, so 'Hi\r\nthere' gets one space, not two.
 */
function getPlainText({ description, description_plain_text }: SpaceWelcomeBanner) {
  const text = description?.kovalo_ios_fallback_text || description_plain_text || '';
  return asText(text).replace(/\r\n|\n|\r/g, ' ');
}

type CoverProps = {
  banner: SpaceWelcomeBanner;
  cover: NonNullable<SpaceWelcomeBanner['cover_media']>;
  onOpenText: () => void;
};

/**
 * Tells a video from a picture and chooses the image, the label and the press by that. A video
 * shows its thumbnail and plays full screen; a picture shows the medium variant and opens the
 * texts. If the wanted variant is missing, no image is drawn, but a video keeps its label and can
 * still be played.
 */
function Cover({ banner, cover, onOpenText }: CoverProps) {
  const navigation = useNavigation();
  const { url, content_type, image_variants: variants, metadata } = cover;
  // Either sign is enough, so a file of another video type counts only if the banner itself says
  // so.
  const isVideo = banner.is_video || content_type === 'video/mp4';
  // The label of a picture: the title, or else the text. If both are empty, the picture can't be
  // pressed.
  const text = asText(banner.title) || getPlainText(banner);
  const picture = isVideo ? variants?.thumbnail : variants?.medium;
  const playVideo = () =>
    navigation.navigate('FullScreenModalNavigator', {
      screen: 'FullScreenVideo',
      params: { src: url },
    });

  // The image gets a size only when both measures are known and not 0, since half a size gives no
  // proportions.
  return (
    <Pressable
      accessibilityLabel={isVideo ? t('welcomeBanner.video') : text}
      onPress={isVideo ? playVideo : text ? onOpenText : undefined}
    >
      {picture && (
        <FlexibleCoverImage
          source={{ uri: picture }}
          smallSource={{ uri: variants?.thumbnail }}
          imageSize={
            metadata?.width && metadata.height
              ? { width: metadata.width, height: metadata.height }
              : undefined
          }
          hasTopRadiusBorder
          priority="high"
        />
      )}
      {isVideo && <VideoLabel />}
    </Pressable>
  );
}

/**
 * Lies over the lower left of the cover. Its white needs the dark, partly clear background from
 * the styles to stay readable on a bright picture.
 */
const VideoLabel = () => (
  <View style={styles.video}>
    <PlayIcon size={12} color="#fff" />
    <Display type="caption-semibold" color="#fff">
      {t('welcomeBanner.video')}
    </Display>
  </View>
);

/**
 * The close button hangs 8 over the card's top right corner, so hiding the card's overflow would
 * cut it. It is 20 wide, and the hitSlop of 12 on each side asks for a touch area of 44.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 20, marginTop: 12, borderWidth: 1, borderRadius: 16 },
  texts: { padding: 20, gap: 8, borderRadius: 16 },
  close: {
    position: 'absolute',
    top: -8,
    right: -8,
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
  },
  video: {
    position: 'absolute',
    left: 12,
    bottom: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 6,
    backgroundColor: '#000000b0',
  },
});
