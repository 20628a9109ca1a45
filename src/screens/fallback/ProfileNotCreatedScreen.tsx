/*
 * Asks a member to complete their profile and leads to the form for it, taking the email along
 * from the current member.
 */
import { RoundedButton, RoundedButtonSizes } from '@/components/buttons/RoundedButton';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { t } from '@/i18n/translate';
import type { ScreenProps } from '@/routes/routes';

import { FallbackMessage } from './FallbackMessage';

export function ProfileNotCreatedScreen({ navigation }: ScreenProps<'ProfileNotCreatedScreen'>) {
  const { currentCommunityMember } = useCommunityMemberContext();

  // The member is read when the button is pressed, from the latest render. Without a member or an
  // email the form gets an empty text, so its parameter is a string in every case.
  const onPressCompleteProfile = () =>
    navigation.navigate('CompleteProfileInAppScreen', {
      email: currentCommunityMember?.email ?? '',
    });

  return (
    <FallbackMessage title={t('completeProfile.title')} description={t('completeProfile.subTitle')}>
      <RoundedButton
        size={RoundedButtonSizes.large}
        title={t('completeProfile.buttonTitle')}
        onPress={onPressCompleteProfile}
      />
    </FallbackMessage>
  );
}
