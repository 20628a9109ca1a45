import { Container } from '@/components/containers/Container';
import { Display } from '@/components/typography/Display';
import { Title } from '@/components/typography/Title';
import { t } from '@/i18n/translate';

/** Shown by a private space that has nothing to tell to those outside. */
export const PrivateSpaceTemplate = () => (
  <Container>
    <Title type="secondary" accessibilityLabel="Private Space Title">
      {t('privateSpace.title')}
    </Title>
    <Display type="subhead" accessibilityLabel="Private Space Desc">
      {t('privateSpace.description')}
    </Display>
  </Container>
);
