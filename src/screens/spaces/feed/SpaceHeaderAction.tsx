/*
 * Chooses the right end of a feed's header: a button to the details for members and admins, and
 * for the rest `SpaceScreenHeaderRight`, which draws nothing for a private space.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { ThreeDotsIcon } from '@/components/icons/ThreeDotsIcon';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import type { Space } from '@/data/spaces/records';
import { t } from '@/i18n/translate';

import { SpaceScreenHeaderRight } from '../header/SpaceScreenHeaderRight';

/** Members find the details of the space here, others the way in. */
export function SpaceHeaderAction({ space }: { space: Space | undefined }) {
  const navigation = useNavigation();
  const { isAdmin } = useCommunityMemberContext();
  // Without a space `is_member` is undefined, so a non-admin lands here and sees nothing. An admin
  // gets the dots at once, and `onPress` checks for the space itself.
  if (!space?.is_member && !isAdmin) return <SpaceScreenHeaderRight space={space} />;
  return (
    <Pressable
      accessibilityLabel={t('controls.spaceDetails')}
      hitSlop={10}
      style={styles.button}
      onPress={() => space && navigation.navigate('SpaceDetails', { space })}
    >
      <ThreeDotsIcon />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { height: 40, minWidth: 40, alignItems: 'center', justifyContent: 'center' },
});
