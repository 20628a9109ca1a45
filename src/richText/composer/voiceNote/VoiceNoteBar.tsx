import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { CheckIcon } from '@/components/icons/CheckIcon';
import { CloseIcon } from '@/components/icons/CloseIcon';
import { MicIcon } from '@/components/icons/MicIcon';
import { useHaptics } from '@/components/sheets/useHaptics';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { useAppState } from '@/device/appState/useAppState';
import { deleteFile } from '@/device/files/files';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';

import { useRecording } from './useRecording';

type VoiceNoteBarProps = {
  /** Asks the owner to take the bar away, after a cancelled or impossible recording. */
  onClose: () => void;
  /** Takes the file's address and its length in milliseconds. */
  onSubmit: (uri: string, duration: number) => void;
};

/**
 * Records a voice note from the moment it shows. The microphone has to be allowed before. Nothing is
 * recorded out of sight: who leaves finds what there is with the text.
 */
export function VoiceNoteBar({ onClose, onSubmit }: VoiceNoteBarProps) {
  const { background, messaging } = useTheme();
  const haptics = useHaptics();

  const giveUp = (error: unknown) => {
    console.warn('Nothing could be recorded:', error);
    showToast(t('errors.somethingWentWrong'));
    onClose();
  };
  const recording = useRecording(giveUp, ({ uri, duration }) => {
    if (uri) onSubmit(uri, duration);
  });

  const cancel = async () => {
    haptics.selection();
    try {
      const ended = await recording.stop();
      if (!ended) return;
      if (ended.uri) void deleteFile(ended.uri);
      onClose();
    } catch (error) {
      console.warn('The recording could not be stopped:', error);
    }
  };
  const submit = async () => {
    try {
      const ended = await recording.stop();
      if (!ended) return;
      if (ended.uri) onSubmit(ended.uri, ended.duration);
      else giveUp('the file is empty');
    } catch (error) {
      giveUp(error);
    }
  };
  const isInFront = useIsFocused();
  const leave = useEffectEvent(submit);
  // Android may end the app in the background, and then nothing could play what there is.
  const appState = useAppState((isActive) => {
    if (!isActive) void submit();
  });
  // The microphone may start late, when the member has left already.
  useEffect(() => {
    const isLeft = !isInFront || appState.current === 'background';
    if (isLeft && recording.isRunning) void leave();
  }, [isInFront, recording.isRunning, appState]);

  return (
    <View style={[styles.bar, { backgroundColor: background.tertiary }]}>
      <TouchableOpacity
        accessibilityLabel={t('controls.cancelRecording')}
        accessibilityRole="button"
        hitSlop={6}
        onPress={cancel}
        style={[styles.button, { backgroundColor: background.primary }]}
        testID="close-button"
      >
        <CloseIcon />
      </TouchableOpacity>
      <Display type="footnote" color={messaging.red} textAlign="left" style={styles.text}>
        {t('chat.recordingAudio')}
      </Display>
      <Display type="footnote" color={messaging.red} style={styles.digits}>
        {formatDuration(recording.duration)}
      </Display>
      <MicIcon color={messaging.red} />
      <TouchableOpacity
        accessibilityLabel={t('controls.addRecording')}
        accessibilityRole="button"
        disabled={!recording.isRunning || recording.duration < SHORTEST_MS}
        hitSlop={6}
        onPress={submit}
        style={[styles.button, { backgroundColor: background.brand }]}
        testID="submit-button"
      >
        <CheckIcon color="white" />
      </TouchableOpacity>
    </View>
  );
}

/** The check mark comes to where the microphone was: a second tap there would end the recording. */
const SHORTEST_MS = 1000;

/** The minutes and seconds of "1970-01-01T00:05:07.000Z". */
const formatDuration = (milliseconds: number) => new Date(milliseconds).toISOString().slice(14, 19);

const BUTTON_SIDE = 32;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 4,
    borderRadius: 100,
  },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: BUTTON_SIDE,
    height: BUTTON_SIDE,
    borderRadius: BUTTON_SIDE / 2,
  },
  text: { flex: 1 },
  // Digits of one width: nothing beside them moves.
  digits: { fontVariant: ['tabular-nums'] },
});
