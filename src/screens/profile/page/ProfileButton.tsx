import { useNavigation } from '@react-navigation/native';

import { sayRefusal } from '@/api/sayRefusal';
import {
  RoundedButton,
  RoundedButtonSizes,
  RoundedButtonVariants,
} from '@/components/buttons/RoundedButton';
import { useCreateChatRoom } from '@/data/chat/roomMutations';
import { t } from '@/i18n/translate';
import type { AppNavigation } from '@/routes/routes';

export function EditProfileButton() {
  const navigation = useNavigation<AppNavigation>();
  return (
    <RoundedButton
      title={t('account.editProfile')}
      size={RoundedButtonSizes.large}
      variant={RoundedButtonVariants.translucent}
      isFullWidth={false}
      onPress={() =>
        navigation.navigate('ModalNavigator', {
          screen: 'EditProfileScreen',
          params: { shouldShowBackButton: false },
        })
      }
    />
  );
}

type MessageButtonProps = { memberId: number; onClose?: () => void };

/** Opens the member's direct chat with the viewer, which the server makes if there is none. */
export function MessageButton({ memberId, onClose }: MessageButtonProps) {
  const navigation = useNavigation<AppNavigation>();
  const { createChatRoom, isLoading } = useCreateChatRoom();

  const openChat = () =>
    createChatRoom({ chatRoom: { kind: 'direct', community_member_ids: [memberId] } }).then(
      (chatRoom) => {
        // The viewer may have left this page meanwhile.
        if (!navigation.isFocused()) return;
        onClose?.();
        navigation.push('ChatRoomScreen', { chatRoom });
      },
      sayRefusal,
    );

  return (
    <RoundedButton
      title={t('account.message')}
      size={RoundedButtonSizes.large}
      isFullWidth={false}
      isLoading={isLoading}
      testID="message-button"
      onPress={() => void openChat()}
    />
  );
}
