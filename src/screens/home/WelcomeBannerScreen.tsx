import { useLayoutEffect } from 'react';
import { ScrollView, View } from 'react-native';

import { column } from '@/components/containers/column';
import { useTheme } from '@/components/theme/useTheme';
import { Title } from '@/components/typography/Title';
import type { SpaceWelcomeBanner } from '@/data/spaces/lockScreenRecords';
import { LegacyBannerBody } from '@/richText/view/LegacyBody';
import { TipTapBody } from '@/richText/view/TipTapBody';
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
  const { labels } = useTheme();

  return (
    <ScrollView contentContainerStyle={[column, { paddingHorizontal: 20, paddingBottom: 16 }]}>
      {description?.body ? (
        <>
          <View style={{ marginTop: 8 }}>
            <Title type="tertiary" textAlign="left" color={labels.primary}>
              {title}
            </Title>
          </View>
          <TipTapBody body={description} noMargin />
        </>
      ) : (
        <LegacyBannerBody body={trixContent} />
      )}
    </ScrollView>
  );
}
