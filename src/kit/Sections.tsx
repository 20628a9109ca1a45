import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { NavigationContainer } from '@react-navigation/native';
import { lazy, Suspense, use } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { MenuProvider } from 'react-native-popup-menu';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { queryClient } from '@/api/query/queryClient';
import { QueryClientProviderWrapper } from '@/api/query/QueryClientProviderWrapper';
import { ActionSheetProvider } from '@/components/sheets/ActionSheetProvider';
import { PageBehindSheets } from '@/components/sheets/PageBehindSheets';
import { ThemeContextProvider } from '@/components/theme/ThemeContext';
import { useTheme } from '@/components/theme/useTheme';
import { Title } from '@/components/typography/Title';
import { loadFonts } from '@/device/fonts/fonts';

import { address } from './address';
import { kitSections } from './sections';

export const CONTENT_ID = 'kit-sections';

const askedSections: typeof kitSections = address.post
  ? { post: () => import('./sections/PostSection') }
  : kitSections;

const sections = Object.entries(askedSections)
  .filter(([name]) => !address.section || name === address.section)
  .map(([name, load]) => ({
    name,
    Section: lazy(() => load().then((module) => ({ default: module.Section }))),
  }));

const fonts = loadFonts();

/** The components of the asked families, with the hosts that they find in the app. */
export function Sections() {
  return (
    <KeyboardProvider>
      <GestureHandlerRootView style={styles.page}>
        <QueryClientProviderWrapper client={queryClient}>
          <ThemeContextProvider>
            <NavigationContainer documentTitle={{ enabled: false }}>
              <SafeAreaProvider>
                <ActionSheetProvider>
                  <BottomSheetModalProvider>
                    <PageBehindSheets>
                      <MenuProvider>
                        <Suspense>
                          <Page />
                        </Suspense>
                      </MenuProvider>
                    </PageBehindSheets>
                  </BottomSheetModalProvider>
                </ActionSheetProvider>
              </SafeAreaProvider>
            </NavigationContainer>
          </ThemeContextProvider>
        </QueryClientProviderWrapper>
      </GestureHandlerRootView>
    </KeyboardProvider>
  );
}

function Page() {
  use(fonts);
  const { background, labels } = useTheme();
  return (
    <ScrollView style={[styles.page, { backgroundColor: background.primary }]}>
      <View id={CONTENT_ID} style={styles.content}>
        {sections.map(({ name, Section }) => (
          <View key={name} style={styles.section}>
            <Title type="secondary" color={labels.primary} textAlign="left">
              {name}
            </Title>
            <Suspense>
              <Section />
            </Suspense>
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { padding: 20, gap: 40 },
  section: { gap: 16 },
});
