/*
 * Shows a banner that arrives whole in the route's parameters, so nothing is fetched here. The
 * outer component puts the title in the header, and the inner one picks one of two renderers for
 * the text. Both renderers get the same theme, action sheet and link handler.
 */
import { useLayoutEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { useTheme } from 'styled-components/native';

import { renderLegacyTrixContent } from '@/components/renderers/renderLegacyBody';
import { renderTipTapBody } from '@/components/renderers/renderTipTapBody';
import { useCustomActionSheet } from '@/components/sheets/useCustomActionSheet';
import { Title } from '@/components/typography/Title';
import type { SpaceWelcomeBanner } from '@/screens/spaces/records';
import { useOpenUrl } from '@/utils/links/useOpenUrl';

import type { ScreenProps } from '../routes';

/** The full text of a space's welcome banner. */
export function WelcomeBannerScreen({ navigation, route }: ScreenProps<'WelcomeBannerScreen'>) {
  const { banner } = route.params;
  // A layout effect sets the title before the screen is painted, so the header doesn't first
  // appear with another one. A banner without a title gives an empty header.
  useLayoutEffect(() => {
    navigation.setOptions({ title: banner.title ?? '' });
  }, [navigation, banner.title]);
  return <WelcomeBannerTemplate banner={banner} />;
}

/**
 * The newer `description` wins whenever it has a body, and `description_trix` is used only without
 * one. A banner that has both therefore shows its text once.
 */
function WelcomeBannerTemplate({ banner }: { banner: SpaceWelcomeBanner }) {
  const { title, description, description_trix: trixContent } = banner;
  const theme = useTheme();
  const { showActionSheet } = useCustomActionSheet();
  const { openUrl } = useOpenUrl();

  // The title is repeated above the text only for a `description` with a body; with the older
  // format it stands in the header alone.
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
