/*
 * Shows a banner once an update is available and passes a tap on it to `onUpdate`.
 * `useUpdateState` tells whether there is one, and its last check time goes on to
 * `useUpdateCheck`. The banner's own state moves one way, from none to visible to dismissed; the
 * install and its flag belong to the parent.
 */
import { useState } from 'react';
import { Pressable, StatusBar, StyleSheet, View } from 'react-native';

import { CloseSmIcon } from '@/components/icons/CloseSmIcon';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { useUpdateState } from '@/device/updates/updates';
import { t } from '@/i18n/translate';

import { useUpdateCheck } from './useUpdateCheck';

type UpdateMonitorProps = { isUpdating: boolean; onUpdate: () => void };

/** Offers a new release of the app's code at the top of the screen. */
export function UpdateMonitor({ isUpdating, onUpdate }: UpdateMonitorProps) {
  const { background } = useTheme();
  const { isUpdateAvailable, lastCheckForUpdateTimeSinceRestart } = useUpdateState();
  // Only `none` can turn visible, so a dismissed banner stays away until the component mounts
  // anew.
  const [banner, setBanner] = useState<'none' | 'visible' | 'dismissed'>('none');
  // Stands before the early return, since hooks must run in each drawing, with or without a
  // banner.
  useUpdateCheck(lastCheckForUpdateTimeSinceRestart);

  // The banner stays while the update installs, when none is "available" any more.
  if (isUpdateAvailable && banner === 'none') setBanner('visible');
  // If the line above has just set the state, `banner` still reads `none` here; React drops this
  // result and draws again at once.
  if (banner !== 'visible') return null;

  return (
    <View style={[styles.banner, { backgroundColor: background.brand }]}>
      <Pressable accessibilityRole="button" onPress={onUpdate} style={styles.row}>
        <Display color={background.primary}>
          {isUpdating ? t('updating') : t('updateToLatestVersion')}
        </Display>
      </Pressable>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('controls.close')}
        hitSlop={12}
        onPress={() => setBanner('dismissed')}
        style={styles.close}
      >
        <CloseSmIcon color={background.primary} />
      </Pressable>
    </View>
  );
}

/**
 * `currentHeight` has a value only on Android, so elsewhere no margin is added.
 */
const styles = StyleSheet.create({
  banner: { width: '100%', marginTop: StatusBar.currentHeight },
  row: { padding: 10, alignItems: 'center', justifyContent: 'center' },
  close: { position: 'absolute', right: 10, top: 0, bottom: 0, justifyContent: 'center' },
});
