import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { PhotoProfile } from '@/components/avatars/PhotoProfile';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import type { AppNavigation } from '@/routes/routes';

/** Shows the signed-in member, whose own profile it opens. */
export const HeaderRight = ({ hasMargin = true }: { hasMargin?: boolean }) => (
  <HeaderRightContainer hasMargin={hasMargin}>
    <PhotoProfileWithBottomSheet />
  </HeaderRightContainer>
);

const HeaderRightContainer = (props: { hasMargin: boolean; children: ReactNode }) => (
  <View style={{ marginRight: props.hasMargin ? 20 : 0 }}>{props.children}</View>
);

function PhotoProfileWithBottomSheet() {
  const navigation = useNavigation<AppNavigation>();
  const { currentCommunityMember } = useCommunityMemberContext();

  const openMemberModal = () => {
    if (!currentCommunityMember?.id) return;
    navigation.push('MemberScreen', {
      memberId: String(currentCommunityMember.id),
      isDifferentThanCurrentUser: false,
    });
  };

  return (
    <PhotoProfile
      name={currentCommunityMember?.name}
      source={{ uri: currentCommunityMember?.avatar_url ?? '' }}
      onPress={openMemberModal}
    />
  );
}
