import {
  Image,
  StyleSheet,
  useColorScheme,
  useWindowDimensions,
  View,
  type ViewProps,
} from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Title } from '@/components/typography/Title';
import { getCommunityLogoSource } from '@/data/session/communityLogo';
import { useBrandedApp } from '@/data/session/useBrandedApp';

import { FadeInDown } from './FadeInDown';
import { useIsLowWindow } from './useIsLowWindow';

/** Titles up to this length stay on one line and shrink to fit. */
const ONE_LINE_TITLE_LENGTH = 25;

type TopAuthenticationSectionProps = ViewProps & { title: string; description: string };

export function TopAuthenticationSection({
  title,
  description,
  style,
  ...viewProps
}: TopAuthenticationSectionProps) {
  const { labels } = useTheme();
  const isLowWindow = useIsLowWindow();
  const isNarrowWindow = useWindowDimensions().width < 360;
  return (
    <View {...viewProps} style={[styles.section, style]}>
      {!isLowWindow && <Logo />}
      <FadeInDown style={{ marginTop: isLowWindow ? 8 : 24 }}>
        <Title
          color={labels.primary}
          // Browsers don't shrink a text by themselves.
          {...(isNarrowWindow && { fontSize: 24 })}
          adjustsFontSizeToFit
          numberOfLines={title.length > ONE_LINE_TITLE_LENGTH ? 2 : 1}
          accessibilityRole="header"
        >
          {title}
        </Title>
      </FadeInDown>
      <FadeInDown style={{ marginTop: 8 }}>
        <Display color={labels.tertiary}>{description}</Display>
      </FadeInDown>
    </View>
  );
}

/** An app of one community shows that community's icon. */
function Logo() {
  const isDark = useColorScheme() === 'dark';
  const { brandedAppConfig, isBrandedApp } = useBrandedApp();
  const icon = getCommunityLogoSource(null, isDark, brandedAppConfig, isBrandedApp);
  return (
    <FadeInDown style={{ marginTop: 64 }}>
      <Image source={icon ?? require('../../../assets/logo.png')} style={styles.logo} />
    </FadeInDown>
  );
}

const styles = StyleSheet.create({
  section: { alignItems: 'center', paddingHorizontal: 20 },
  logo: { width: 63, height: 63, borderRadius: 31.5 },
});
