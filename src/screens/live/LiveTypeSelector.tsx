import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { ChevronRight } from '@/components/icons/ChevronRight';
import { useTheme } from '@/components/theme/useTheme';
import { Title } from '@/components/typography/Title';
import type { LiveType } from '@/data/live/records';
import { t } from '@/i18n/translate';

import { BulletItem } from './BulletItem';

type LiveTypeSelectorProps = { onChange: (liveType: LiveType) => void };

export const LiveTypeSelector = ({ onChange }: LiveTypeSelectorProps) => (
  <View style={styles.cards}>
    <LiveTypeCard liveType="conference" onPress={() => onChange('conference')} />
    <LiveTypeCard liveType="stream" onPress={() => onChange('stream')} />
  </View>
);

function LiveTypeCard({ liveType, onPress }: { liveType: LiveType; onPress: () => void }) {
  const { border, labels } = useTheme();
  const texts =
    liveType === 'stream'
      ? 'liveStreamSelector.startLiveStream'
      : 'liveStreamSelector.startLiveRoom';
  return (
    <Pressable onPress={onPress} style={[styles.card, { borderColor: border.primary }]}>
      <View style={styles.texts}>
        <Title type="tertiary" color={labels.primary} textAlign="left" selectable={false}>
          {t(`${texts}.title`)}
        </Title>
        <View style={styles.bullets}>
          <BulletItem>{t(`${texts}.benefits`)}</BulletItem>
          <BulletItem>{t(`${texts}.limits`)}</BulletItem>
          <BulletItem>{t(`${texts}.talks`)}</BulletItem>
          <BulletItem>{t(`${texts}.participants`)}</BulletItem>
        </View>
      </View>
      <ChevronRight size={26} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  cards: { width: '100%', gap: 16, marginTop: 16 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    width: '100%',
    paddingVertical: 20,
    paddingLeft: 24,
    paddingRight: 12,
    borderWidth: 1,
    borderRadius: 8,
    overflow: 'hidden',
  },
  texts: { flex: 1, gap: 12 },
  bullets: { gap: 6 },
});
