import { Image, type ViewProps } from 'react-native';
import styled, { useTheme } from 'styled-components/native';

import { Display } from '@/components/typography/Display';
import { Title } from '@/components/typography/Title';

import { FadeInDown } from './FadeInDown';

/** Titles up to this length stay on one line and shrink to fit. */
const ONE_LINE_TITLE_LENGTH = 25;

type TopAuthenticationSectionProps = ViewProps & { title: string; description: string };

export function TopAuthenticationSection({
  title,
  description,
  ...viewProps
}: TopAuthenticationSectionProps) {
  const { labels } = useTheme();
  return (
    <Wrapper {...viewProps}>
      <FadeInDown>
        <Logo source={require('../../../assets/logo.png')} />
      </FadeInDown>
      <FadeInDown style={{ marginTop: 24 }}>
        <Title
          color={labels.primary}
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

const Wrapper = styled.View`
  align-items: center;
  padding-horizontal: 20px;
  margin-top: 64px;
`;

const Logo = styled(Image)`
  width: 63px;
  height: 63px;
  border-radius: 31.5px;
`;
