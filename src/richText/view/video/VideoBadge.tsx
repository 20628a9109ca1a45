/*
 * Draws a play icon and a translated label in a dark box, placed absolutely at the lower left of
 * its parent.
 */
import { StyleSheet, View } from 'react-native';

import { PlayIcon } from '@/components/icons/PlayIcon';
import { Display } from '@/components/typography/Display';
import { t } from '@/i18n/translate';

/** Marks a still image as that of a video. */
export function VideoBadge({ inset, opacity }: { inset: number; opacity: number }) {
  // The opacity belongs to the background colour alone, so the icon and the label stay fully
  // white.
  const backgroundColor = `rgba(0, 0, 0, ${opacity})`;
  return (
    <View style={[styles.badge, { left: inset, bottom: inset, backgroundColor }]}>
      <PlayIcon color="white" size={14} />
      <Display type="caption-medium" color="white">
        {t('video.video')}
      </Display>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 6,
    paddingVertical: 4,
    borderRadius: 4,
  },
});
