/*
 * Puts the texts for missing content into the shared fallback layout with one button, which names
 * the Root screen as its target, so it doesn't depend on a previous screen to go back to.
 */
import { RoundedButton, RoundedButtonSizes } from '@/components/buttons/RoundedButton';
import { t } from '@/i18n/translate';
import { navigateTo } from '@/routes/navigateTo';
import type { ScreenProps } from '@/routes/routes';

import { FallbackMessage } from './FallbackMessage';

/** Where a link ends whose content can't be loaded. */
export function CommunityNotFoundScreen({ navigation }: ScreenProps<'CommunityNotFound'>) {
  return (
    <FallbackMessage
      title={t('communityNotFound.title')}
      description={t('communityNotFound.description')}
    >
      <RoundedButton
        size={RoundedButtonSizes.large}
        title={t('communityNotFound.goBack')}
        onPress={() => navigateTo(navigation, { screen: 'Root' })}
      />
    </FallbackMessage>
  );
}
