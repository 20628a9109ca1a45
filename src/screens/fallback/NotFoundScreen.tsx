import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import { Container } from '@/components/containers/Container';
import { Display } from '@/components/typography/Display';
import { appConfig } from '@/config/appConfig';
import { openOutside } from '@/data/links/openOutside';
import { t } from '@/i18n/translate';
import { navigateTo, toHome } from '@/routes/navigateTo';
import type { AppRoutes, ScreenProps } from '@/routes/routes';
import { getCommunityPageUrl } from '@/screens/webPages/communityPage';

/** Where a link ends that no screen answers to; the site of a branded build may have its page. */
export function NotFoundScreen({ navigation, route }: ScreenProps<'NotFound'>) {
  const url = getWebPageUrl(route.params);

  const openWebPage = useEffectEvent(async () => {
    if (!url) return;
    await openOutside(url);
    if (navigation.isFocused()) navigation.pop();
  });
  // Without a browser the text below stands.
  useEffect(() => void openWebPage().catch(() => {}), []);

  return (
    <Container>
      <Display type="body-bold">{t('notFound.title')}</Display>
      <View style={{ marginTop: 16 }}>
        <Display
          type="link"
          accessibilityRole="link"
          onPress={() => navigateTo(navigation, toHome())}
        >
          {t('notFound.back')}
        </Display>
      </View>
    </Container>
  );
}

/** The last part of the path is the community, which was added on the way in. */
function getWebPageUrl({ path, host }: AppRoutes['NotFound'] = {}) {
  const { communityRequestHostDomain } = appConfig;
  if (!path || !communityRequestHostDomain) return undefined;
  const page = path.split('/').slice(0, -1).join('/').replace(/^\//, '');
  return getCommunityPageUrl(host || communityRequestHostDomain, page);
}
