import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { Title } from '@/components/typography/Title';
import { useCommunityContext } from '@/data/session/CommunityContext';
import { useBrandedApp } from '@/data/session/useBrandedApp';
import { Header } from '@/screens/shared/header/Header';

/** The community's name, unless a logo above says it already. */
export function HomeLargeHeader() {
  const { labels } = useTheme();
  const { hasBrandedLogo } = useBrandedApp();
  const { currentCommunity } = useCommunityContext();
  const { name, logo_url, dark_logo_url } = currentCommunity ?? {};
  return (
    <Header.Large
      shouldRenderEmptyComponent={Boolean(hasBrandedLogo || logo_url || dark_logo_url)}
      title={
        name && (
          <View style={styles.title}>
            <Title color={labels.primary} textAlign="left" accessibilityLabel="space-name">
              {name}
            </Title>
          </View>
        )
      }
    />
  );
}

const styles = StyleSheet.create({ title: { paddingHorizontal: 20 } });
