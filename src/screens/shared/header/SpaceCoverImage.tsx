import { StyleSheet, View } from 'react-native';

import { LazyImage } from '@/components/images/LazyImage';
import type { PictureSource } from '@/components/images/pictureSource';

export function SpaceCoverImage({ source }: { source: PictureSource }) {
  return (
    <View style={styles.frame}>
      <LazyImage
        source={source}
        contentFit="contain"
        priority="high"
        style={styles.picture}
        testID="space-cover-image"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { marginHorizontal: 20 },
  picture: { width: '100%', aspectRatio: 16 / 9, borderRadius: 16, alignSelf: 'center' },
});
