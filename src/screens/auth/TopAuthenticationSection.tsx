import { Image, useColorScheme, useWindowDimensions, type ViewProps } from 'react-native';
import styled, { useTheme } from 'styled-components/native';

import { Display } from '@/components/typography/Display';
import { Title } from '@/components/typography/Title';
import { useBrandedApp } from '@/data/session/useBrandedApp';
import { getCommunityLogoSource } from '@/data/session/communityLogo';

import { FadeInDown } from './FadeInDown';
import { useIsLowWindow } from './useIsLowWindow';

/** Titles up to this length stay on one line and shrink to fit. */
const ONE_LINE_TITLE_LENGTH = 25;

type TopAuthenticationSectionProps = ViewProps & { title: string; description: string };

export function TopAuthenticationSection({
  title,
  description,
  ...viewProps
}: TopAuthenticationSectionProps) {
  const { labels } = useTheme();
  const isLowWindow = useIsLowWindow();
  const isNarrowWindow = useWindowDimensions().width < 360;
  return (
    <Wrapper {...viewProps}>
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
    </Wrapper>
  );
}

/** An app of one community shows that community's icon. */
function Logo() {
  const isDark = useColorScheme() === 'dark';
  const { brandedAppConfig, isBrandedApp } = useBrandedApp();
  const icon = getCommunityLogoSource(null, isDark, brandedAppConfig, isBrandedApp);
  return (
    <FadeInDown style={{ marginTop: 64 }}>
      <Picture source={icon ?? require('../../../assets/logo.png')} />
    </FadeInDown>
  );
}

const Wrapper = styled.View`
  align-items: center;
  padding-horizontal: 20px;
`;

const Picture = styled(Image)`
  width: 63px;
  height: 63px;
  border-radius: 31.5px;
`;
