import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';

import { LazyImage } from '@/components/images/LazyImage';
import { useTheme } from '@/components/theme/useTheme';
import { t } from '@/i18n/translate';

import { getAspectRatio } from './aspectRatio';
import { FillWidth } from './FillWidth';
import { useScreenName } from './screenName';
import { readAttribute, type TagProps } from './tagProps';

/** A picture as wide as its place. Only a post opens it; elsewhere taps belong to what is around. */
export function ImageRenderer({ tnode }: TagProps<'img'>) {
  const { width, height, type, disabled } = tnode.attributes;
  const src = readAttribute(tnode.attributes.src);
  const { grays } = useTheme();
  const screenName = useScreenName();
  const navigation = useNavigation();

  const aspectRatio = getAspectRatio(width, height);
  const frame = [styles.frame, { aspectRatio, backgroundColor: grays.quinary }];
  const picture = (
    <>
      <FillWidth />
      {src !== '' && <LazyImage source={{ uri: src }} imageType={type} style={styles.picture} />}
    </>
  );
  if (disabled === 'true' || !screenName.includes('PostDetailsScreen')) {
    return <View style={frame}>{picture}</View>;
  }

  const openGallery = () =>
    navigation.navigate('FullScreenModalNavigator', {
      screen: 'ModalMediaGalleryScreen',
      params: { media: [{ uri: src, type: 'image', name: `image-${src}` }], index: 0 },
    });
  return (
    <Pressable
      accessibilityLabel={t('controls.imagePreview')}
      accessibilityRole="button"
      onPress={openGallery}
      style={frame}
    >
      {picture}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  frame: { width: '100%', borderRadius: 16, overflow: 'hidden' },
  picture: { width: '100%', height: '100%', borderRadius: 16 },
});
