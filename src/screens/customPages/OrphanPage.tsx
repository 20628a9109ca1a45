import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { Title } from '@/components/typography/Title';
import { useOrphanPageApi } from '@/data/customPages/queries';
import type { ScreenProps } from '@/routes/routes';
import { asText } from '@/utils/asText';

import { column, CustomScreenRenderer } from './CustomScreenRenderer';

/** A custom page that stands alone: links, buttons and the welcome of new members open it. */
export function OrphanPage({ route }: ScreenProps<'OrphanPage'>) {
  const { labels } = useTheme();
  // A link can open the route without anything.
  const params: Partial<typeof route.params> | undefined = route.params;
  const { pageData } = useOrphanPageApi({ orphanScreenId: params?.orphanScreenId });
  if (!pageData) return null;
  return (
    <View style={styles.screen}>
      <View style={styles.title}>
        <Title
          color={labels.primary}
          textAlign="left"
          numberOfLines={2}
          accessibilityLabel="orphan-page-title"
        >
          {asText(pageData.meta?.custom_name) || asText(pageData.meta?.name)}
        </Title>
      </View>
      <View style={styles.screen}>
        <CustomScreenRenderer screenData={pageData} isOrphanPage />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  title: { ...column, paddingHorizontal: 20, paddingBottom: 12 },
});
