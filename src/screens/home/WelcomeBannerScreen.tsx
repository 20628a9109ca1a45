import { useLayoutEffect } from 'react';
import { ScrollView, View } from 'react-native';

import { useCustomActionSheet } from '@/components/sheets/useCustomActionSheet';
import { useTheme } from '@/components/theme/useTheme';
import { Title } from '@/components/typography/Title';
import { useOpenUrl } from '@/data/links/useOpenUrl';
import type { SpaceWelcomeBanner } from '@/data/spaces/lockScreenRecords';
import { renderLegacyTrixContent } from '@/richText/view/renderLegacyBody';
import { renderTipTapBody } from '@/richText/view/renderTipTapBody';
import type { ScreenProps } from '@/routes/routes';

/** The full text of a space's welcome banner. */
export function WelcomeBannerScreen({ navigation, route }: ScreenProps<'WelcomeBannerScreen'>) {
  const { banner } = route.params;
  useLayoutEffect(() => {
    navigation.setOptions({ title: banner.title ?? '' });
  }, [navigation, banner.title]);
  return <WelcomeBannerTemplate banner={banner} />;
}

function WelcomeBannerTemplate({ banner }: { banner: SpaceWelcomeBanner }) {
  const { title, description, description_trix: trixContent } = banner;
  const theme = useTheme();
  const { showActionSheet } = useCustomActionSheet();
  const { openUrl } = useOpenUrl();

  return (
    <ScrollView contentContainerStyle={{ paddingHorizontal: 20, paddingBottom: 16 }}>
      {description?.body ? (
        <>
          <View style={{ marginTop: 8 }}>
            <Title type="tertiary" textAlign="left" color={theme.labels.primary}>
              {title}
            </Title>
          </View>
          {renderTipTapBody(description, theme, showActionSheet, openUrl, true)}
        </>
      ) : (
        trixContent?.html &&
        renderLegacyTrixContent({ trixContent, theme, showActionSheet, openUrl })
      )}
    </ScrollView>
  );
}
