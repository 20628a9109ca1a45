import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { LazyImage } from '@/components/images/LazyImage';
import { Skeleton } from '@/components/skeleton/Skeleton';

const HEIGHT = 32;

/** As wide as the picture wants at this height, which only the loaded picture tells. */
export function CommunityLogo({ source }: { source: { uri: string } }) {
  const [width, setWidth] = useState<number>();

  return (
    <View style={styles.place}>
      {width === undefined && (
        <Skeleton.Shape width={160} height={HEIGHT} borderRadius={12} shouldAddMargin={false} />
      )}
      <LazyImage
        testID="community-logo"
        source={source}
        placeholder={null}
        contentFit="contain"
        contentPosition="left"
        style={[styles.logo, width === undefined ? styles.measured : { width }]}
        onLoad={({ source: { width: naturalWidth, height } }) => {
          if (naturalWidth && height) setWidth((HEIGHT * naturalWidth) / height);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flexShrink: 1 },
  logo: { height: HEIGHT, maxWidth: '100%', backgroundColor: 'transparent' },
  // Out of sight, but drawn: pictures that are not drawn don't load.
  measured: { position: 'absolute', width: HEIGHT, opacity: 0 },
});
