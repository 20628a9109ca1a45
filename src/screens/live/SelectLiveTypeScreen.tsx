import { useLayoutEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { column } from '@/components/containers/column';
import { useTheme } from '@/components/theme/useTheme';
import { t } from '@/i18n/translate';
import type { CreateContentScreenProps } from '@/routes/routes';

import { LiveTypeSelector } from './LiveTypeSelector';
import { useLiveAppName } from './useLiveAppName';

/** The first step of going live. */
export function SelectLiveTypeScreen({
  navigation,
}: CreateContentScreenProps<'SelectLiveTypeScreen'>) {
  const { background } = useTheme();

  const appName = useLiveAppName();
  useLayoutEffect(
    () => navigation.setOptions({ title: t('screenTitles.goLive', { appName }) }),
    [navigation, appName],
  );

  return (
    <SafeAreaView
      edges={['left', 'right', 'bottom']}
      style={[styles.screen, { backgroundColor: background.primary }]}
    >
      <ScrollView contentContainerStyle={[column, styles.page]}>
        <LiveTypeSelector
          onChange={(liveType) => navigation.navigate('CreateLiveRoomScreen', { liveType })}
        />
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { paddingTop: 20, paddingBottom: 24, paddingHorizontal: 20 },
});
