/*
 * Draws a card that is pressed as a whole and follows its link. FeatureCard keeps the target to
 * itself and settles whether the card is a link at all; CardPicture gets the remaining props and
 * only draws them. Title and description lie inside the picture, so a card without an image shows
 * neither.
 */
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { LazyImage } from '@/components/images/LazyImage';
import { Display } from '@/components/typography/Display';
import { Title } from '@/components/typography/Title';
import type { FeatureCardProps } from '@/data/customPages/records';

import { hasTarget, useBlockLink } from '../useOpenPage';

/** A picture with a text over it, which may lead somewhere. */
export function FeatureCard({ url, orphanPageId, ...card }: FeatureCardProps) {
  const target = { url, orphanPageId };
  const followLink = useBlockLink(target);
  const isLink = hasTarget(target);
  // A card without a target is still a Pressable, but a disabled one with no role and no handler,
  // so it is not announced as a link. Its label stays: the title, or else the alternative text.
  return (
    <Pressable
      testID="feature-card-pressable"
      accessibilityRole={isLink ? 'link' : undefined}
      accessibilityLabel={card.title || card.alt || undefined}
      disabled={!isLink}
      onPress={isLink ? followLink : undefined}
      style={styles.card}
    >
      <View testID="feature-card-container" style={styles.content}>
        {Boolean(card.image) && <CardPicture {...card} />}
      </View>
    </Pressable>
  );
}

type CardPictureProps = Omit<FeatureCardProps, 'url' | 'orphanPageId'>;

/**
 * White stands in only for a colour that is undefined; other values go to both texts as they are.
 */
function CardPicture({ image, alt, title, description, color = '#FFFFFF' }: CardPictureProps) {
  return (
    <View testID="feature-card-image-container" style={styles.picture}>
      <LazyImage
        testID="feature-card-image"
        source={{ uri: image }}
        contentFit="cover"
        accessibilityLabel={alt || title}
        style={StyleSheet.absoluteFill}
      />
      <View testID="feature-card-content-container" style={styles.texts}>
        {Boolean(title) && (
          <View style={styles.title}>
            <Title testID="feature-card-title" selectable={false} color={color} textAlign="left">
              {title}
            </Title>
          </View>
        )}
        {Boolean(description) && (
          <Display testID="feature-card-description" color={color} textAlign="left">
            {description}
          </Display>
        )}
      </View>
    </View>
  );
}

/**
 * The picture is always 200 high and the image fills it. The texts hang on its lower edge, so
 * longer ones grow upwards, and what rises above the picture is cut off.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    marginBottom: 16,
    paddingHorizontal: 16,
    borderRadius: 16,
    overflow: 'hidden',
  },
  content: { alignItems: 'flex-start' },
  picture: { width: '100%', height: 200, borderRadius: 16, overflow: 'hidden' },
  texts: { position: 'absolute', bottom: 0, width: '100%', padding: 16 },
  title: { marginBottom: 8 },
});
