import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { RoundedButton, RoundedButtonSizes } from '@/components/buttons/RoundedButton';
import { LazyImage } from '@/components/images/LazyImage';
import { isDarkColor, withOpacity } from '@/components/theme/colors';
import { darkTheme, lightTheme } from '@/components/theme/theme';
import { Display } from '@/components/typography/Display';
import { Title } from '@/components/typography/Title';
import { isUrlFromKovaloCommunity } from '@/config/addresses/communityLinks';
import { useOpenUrl } from '@/data/links/useOpenUrl';
import { useBrandedApp } from '@/data/session/useBrandedApp';
import type { LockScreenBanner } from '@/data/spaces/lockScreenRecords';
import type { AppNavigation } from '@/routes/routes';

import { isUrlLiveStream, isUrlPaywall } from './buttonLinks';

const OVERLAY_OPACITY = 0.75;
const PLAIN_OVERLAY = darkTheme.background.primary;

/** A picture under a few words, with a button that leads on. */
export function Banner({ block }: { block: LockScreenBanner }) {
  const openButtonLink = useButtonLink();
  const { heading, description, background_image, button_label, button_link } = block;
  const overlay = block.overlay_color || PLAIN_OVERLAY;
  const { labels } = isDarkColor(overlay) ? darkTheme : lightTheme;
  return (
    <View style={styles.banner}>
      {background_image ? (
        <LazyImage
          source={{ uri: background_image }}
          contentFit="cover"
          style={StyleSheet.absoluteFill}
        />
      ) : null}
      <View
        style={[
          StyleSheet.absoluteFill,
          { backgroundColor: withOpacity(overlay, OVERLAY_OPACITY) },
        ]}
      />
      <Title color={block.heading_color || labels.primary}>{heading}</Title>
      <Display color={block.text_color || labels.secondary}>{description}</Display>
      {button_label && button_link ? (
        <View style={styles.button}>
          <RoundedButton
            title={button_label}
            size={RoundedButtonSizes.large}
            backgroundColor={block.button_background_color ?? undefined}
            onPress={() => openButtonLink(button_link)}
          />
        </View>
      ) : null}
    </View>
  );
}

function useButtonLink() {
  const navigation = useNavigation<AppNavigation>();
  const { isBrandedApp } = useBrandedApp();
  const { openUrl } = useOpenUrl();

  return function onPressButton(url: string) {
    // The screens behind these routes give the member's session to the community's own hosts alone.
    if (isUrlPaywall(url)) navigation.navigate('PaywallScreen', { url });
    else if (isUrlLiveStream(url)) navigation.navigate('LiveStreamWebViewScreen', { url });
    else if (isUrlFromKovaloCommunity(url) || !isBrandedApp) void openUrl(url);
    else navigation.navigate('CTAWebviewScreen', { url });
  };
}

const styles = StyleSheet.create({
  banner: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    minHeight: 320,
    paddingVertical: 48,
    paddingHorizontal: 24,
  },
  button: { alignSelf: 'stretch', alignItems: 'center', marginTop: 12 },
});
