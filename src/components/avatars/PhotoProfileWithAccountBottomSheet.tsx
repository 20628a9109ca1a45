/*
 * Wraps PhotoProfile in a press action that opens the member's screen, and turns a missing picture
 * address into an empty one, for which the initials are drawn.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { View } from 'react-native';

import { inWords } from '@/utils/inWords';

import { PhotoProfile } from './PhotoProfile';
import type { PhotoProfileSize } from './photoSize';

type PhotoProfileWithAccountBottomSheetProps = {
  author: {
    community_member_id?: number | string | null;
    name?: string | null;
    avatar_url?: string | null;
  };
  size?: PhotoProfileSize;
  testId?: string;
};

/** An avatar that leads to the member's profile. */
export const PhotoProfileWithAccountBottomSheet = memo(function PhotoProfileWithAccountBottomSheet({
  author,
  size = 'md',
  testId,
}: PhotoProfileWithAccountBottomSheetProps) {
  const navigation = useNavigation();
  const openProfile = () => {
    // Without an id a press does nothing, though the avatar is still drawn as a button because
    // onPress is passed regardless.
    if (!author.community_member_id) return;
    // Push adds a new screen even when another member's is already open, so going back returns
    // there. The id may be a number, and the screen is given text: 42 becomes '42'.
    navigation.dispatch(
      StackActions.push('MemberScreen', { memberId: String(author.community_member_id) }),
    );
  };
  return (
    <View testID={testId}>
      <PhotoProfile
        name={author.name}
        source={{ uri: author.avatar_url ?? '' }}
        size={size}
        accessibilityLabel={inWords('profile picture', author.name)}
        onPress={openProfile}
      />
    </View>
  );
});
