/*
 * Lays a translated word and a small icon on a half-transparent black strip; absolute placement
 * keeps it 4 from the lower left corner of its parent and takes no room from the picture there.
 */
import { StyleSheet, View } from 'react-native';

import { t } from '@/i18n/translate';

import { ImageIcon } from '../icons/ImageIcon';
import { Display } from '../typography/Display';

export function GifBadge() {
  return (
    <View style={styles.badge}>
      <ImageIcon size={14} color="white" />
      <Display type="caption-medium" color="white" textAlign="left">
        {t('image.gif')}
      </Display>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    bottom: 4,
    left: 4,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    padding: 4,
    borderRadius: 4,
    backgroundColor: '#00000080',
  },
});
