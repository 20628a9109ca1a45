import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Pressable } from '@/components/buttons/Pressable';
import { LoadFailure } from '@/components/containers/LoadFailure';
import { ClosedCaptionIcon } from '@/components/icons/ClosedCaptionIcon';
import { ClosedCaptionOffIcon } from '@/components/icons/ClosedCaptionOffIcon';
import { useHaptics } from '@/components/sheets/useHaptics';
import { showToast } from '@/device/toast/showToast';
import type { VideoPlayerProps } from '@/device/videoPlayer/types';
import { VideoPlayer } from '@/device/videoPlayer/VideoPlayer';
import { t } from '@/i18n/translate';
import type { ModalScreenProps } from '@/routes/routes';

import { getVideoSource, type VideoNode } from './videoSource';

type VideoParams = { tnode?: VideoNode; src?: string };

type FullScreenVideoProps = Partial<ModalScreenProps<'FullScreenVideo'>> & {
  paramsFromProps?: VideoParams;
  paused?: boolean;
  onLoad?: VideoPlayerProps['onLoad'];
  showBottomControls?: boolean;
  useFlex?: boolean;
  /** Of what is said when the video can't be played; the gallery is black in every theme. */
  inkColor?: string;
  style?: StyleProp<ViewStyle>;
};

/** One video in the system's player; the gallery draws it inside its own page. */
export function FullScreenVideo({
  route,
  paramsFromProps,
  paused = false,
  onLoad,
  showBottomControls = true,
  useFlex = true,
  inkColor,
  style,
}: FullScreenVideoProps) {
  const [areCaptionsOn, setAreCaptionsOn] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const isInFront = useIsFocused();
  const params = route?.params as VideoParams | undefined;
  const tnode = params?.tnode ?? paramsFromProps?.tnode;
  const src = params?.src ?? paramsFromProps?.src;
  const captions = tnode?.attributes?.webvttfile;

  return (
    <View style={[styles.place, style, useFlex && styles.filling]}>
      {hasFailed ? (
        <LoadFailure color={inkColor} onRetry={() => setHasFailed(false)} style={styles.player} />
      ) : (
        <VideoPlayer
          uri={(tnode ? getVideoSource(tnode) : src) ?? ''}
          isPaused={paused || !isInFront}
          captionsUri={captions}
          areCaptionsOn={areCaptionsOn}
          onLoad={onLoad}
          onError={() => setHasFailed(true)}
          style={styles.player}
        />
      )}
      {showBottomControls && (
        <CaptionsBar
          areAvailable={Boolean(captions)}
          areOn={areCaptionsOn}
          onToggle={() => setAreCaptionsOn(!areCaptionsOn)}
        />
      )}
    </View>
  );
}

type CaptionsBarProps = { areAvailable: boolean; areOn: boolean; onToggle: () => void };

function CaptionsBar({ areAvailable, areOn, onToggle }: CaptionsBarProps) {
  const { bottom } = useSafeAreaInsets();
  const haptics = useHaptics();
  const Icon = areOn ? ClosedCaptionIcon : ClosedCaptionOffIcon;

  const press = () => {
    haptics.light();
    if (areAvailable) onToggle();
    else showToast(t('video.ccNotAvailable'));
  };
  return (
    <View style={[styles.bar, { paddingBottom: bottom + 4 }]}>
      <Pressable
        accessibilityLabel="CC"
        accessibilityRole="switch"
        aria-checked={areOn}
        style={{ opacity: areAvailable ? 1 : 0.25 }}
        onPress={press}
      >
        <Icon size={36} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
  filling: { flex: 1 },
  player: { flex: 1, width: '100%' },
  bar: { width: '100%', alignItems: 'center', paddingTop: 4, paddingHorizontal: 4 },
});
