import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { type LiveBanner, useGetLiveBanners } from '@/data/home/queries';
import { useAsOfNow } from '@/i18n/now';
import { t } from '@/i18n/translate';

import { DismissibleByDrag } from './DismissibleByDrag';

/** Calls into the community's live room, until it is dragged away. */
export function LiveNowBanner() {
  const { liveBannerData: room } = useGetLiveBanners();
  const { background } = useTheme();
  const navigation = useNavigation();
  const minutes = useAsOfNow(() => getMinutesSince(room?.live_at));
  const [isVisible, setIsVisible] = useState(true);
  if (!isVisible || !room) return null;

  const open = () => {
    if (room.id) navigation.navigate('LiveStreamWebViewScreen', { liveId: room.id });
  };
  return (
    <DismissibleByDrag
      backgroundColor={background.secondary}
      onPress={open}
      onDismiss={() => setIsVisible(false)}
      style={styles.place}
    >
      <Banner name={room.name} minutes={minutes} />
    </DismissibleByDrag>
  );
}

const getMinutesSince = (time = '') => Math.floor((Date.now() - Date.parse(time)) / 60_000);

function Banner({ name, minutes }: { name: LiveBanner['name']; minutes: number }) {
  const { labels, messaging } = useTheme();
  const hasStart = Number.isFinite(minutes);
  return (
    <View testID="live-banner" style={styles.banner}>
      <View style={styles.texts}>
        <Display
          type="subhead-semibold"
          color={labels.primary}
          textAlign="left"
          numberOfLines={1}
          selectable={false}
        >
          {name}
        </Display>
        <View style={styles.line}>
          {hasStart && (
            <Display type="footnote" color={messaging.red} textAlign="left" selectable={false}>
              {t('live.started', { time: Math.max(0, minutes) })}
            </Display>
          )}
          <Display type="footnote" color={labels.tertiary} selectable={false}>
            {(hasStart ? '• ' : '') + t('live.joinNow')}
          </Display>
        </View>
      </View>
      <View style={[styles.pill, { backgroundColor: messaging.red }]}>
        <Display type="footnote-semibold" color="#fff" selectable={false}>
          {t('live.live')}
        </Display>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: 0, left: 0, right: 0 },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 20,
  },
  texts: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 4 },
  pill: { paddingVertical: 4, paddingHorizontal: 10, borderRadius: 12 },
});
