/*
 * Builds the title of a space's navigator header: a button with the emoji and name that leads to
 * the details. Two checks shape it: `hasLockScreen` takes away the chevron and the effect of a
 * press, and `isLockedForViewer` disables the button for everyone but admins.
 * `getSpaceScreenHeaderTitle` returns an element, so the hooks run in the component and not in the
 * code that sets the header.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { Button, ButtonSizes, ButtonVariants } from '@/components/buttons/Button';
import { ChevronDown } from '@/components/icons/ChevronDown';
import { SpaceEmoji } from '@/components/images/SpaceEmoji';
import { useTheme } from '@/components/theme/useTheme';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { hasLockScreen, isLockedForViewer } from '@/data/spaces/lock';
import type { Space } from '@/data/spaces/records';
import { useTitleWidth } from '@/screens/shared/header/useTitleWidth';

type Props = { space: Space | undefined };

/** The space's name, which opens its details. */
function SpaceScreenHeaderTitle({ space }: Props) {
  const { labels } = useTheme();
  const width = useTitleWidth();
  const { isAdmin } = useCommunityMemberContext();
  const navigation = useNavigation();

  // No space counts as not locked, so the chevron shows before the record is there and
  // `openDetails` has to check for the space too.
  const isBehindLockScreen = Boolean(space && hasLockScreen(space));
  const openDetails = () => {
    if (space && !isBehindLockScreen) navigation.navigate('SpaceDetails', { space });
  };

  // The fixed width and the hidden overflow keep a long name from running out of the title's room.
  return (
    <View style={[styles.container, { width }]}>
      <Button
        title={space?.name ?? ''}
        size={ButtonSizes.large}
        variant={ButtonVariants.plain}
        headlineType="semibold"
        shouldUseSentenceCase={false}
        noPadding
        textColor={labels.primary}
        icon={<SpaceEmoji source={space} />}
        iconMarginRight={6}
        iconRight={isBehindLockScreen ? undefined : <ChevronDown color={labels.primary} />}
        isDisabled={!isAdmin && Boolean(space && isLockedForViewer(space))}
        accessibilityLabel={space?.name ? `${space.name} Details` : ''}
        onPress={openDetails}
      />
    </View>
  );
}

/** For the title of a navigator's header; set it again whenever the record changes. */
export const getSpaceScreenHeaderTitle = (space: Space | undefined) => (
  <SpaceScreenHeaderTitle space={space} />
);

const styles = StyleSheet.create({ container: { overflow: 'hidden' } });
