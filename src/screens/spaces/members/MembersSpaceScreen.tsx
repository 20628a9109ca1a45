import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';

import { RefusedError } from '@/api/RefusedError';
import { createFilters, MemberFiltersContext } from '@/data/members/directoryFilters';
import { hasLockScreen, isClosedToViewer } from '@/data/spaces/lock';
import { useGetSpaceApi } from '@/data/spaces/queries';
import { useUnlockSpace } from '@/data/spaces/unlocking';
import { useEnterSpace } from '@/data/spaces/useEnterSpace';
import type { AppNavigation, AppRoutes, EmbeddedParams } from '@/routes/routes';
import { SpaceFilterProvider } from '@/screens/members/filters/SpaceFilterProvider';
import { MemberTagsBottomSheetProvider } from '@/screens/members/tags/MemberTagsBottomSheetProvider';

import { getSpaceScreenHeaderTitle } from '../header/SpaceScreenHeaderTitle';
import { LockScreen } from '../lockScreen/LockScreen';
import { PrivateSpaceTemplate } from '../lockScreen/PrivateSpaceTemplate';
import { SpaceMembers } from './SpaceMembers';

type MembersSpaceScreenProps = {
  route?: { params?: AppRoutes['MembersDirectory'] };
  /** Given by the screen of a link that shows this one inside itself. */
  paramsFromProps?: EmbeddedParams['MembersSpaceScreen'];
};

/** Who is in a space: a members space itself, or the directory of any other. */
export function MembersSpaceScreen({ route, paramsFromProps }: MembersSpaceScreenProps) {
  const navigation = useNavigation<AppNavigation>();
  const { isComingFromSpaceDetails = false } = route?.params ?? {};
  const { spaceId } = paramsFromProps ?? route?.params ?? {};
  const { space, shownSpace, isLoading, error, refetch } = useGetSpaceApi(spaceId);
  const [filters] = useState(createFilters);
  const { unlockSpaceContent } = useUnlockSpace({ onUnlockSuccess: () => void refetch() });

  useEnterSpace(isComingFromSpaceDetails ? undefined : (space ?? null));

  useLayoutEffect(() => {
    if (!shownSpace || isComingFromSpaceDetails) return;
    navigation.setOptions({
      headerShown: true,
      headerTitle: () => getSpaceScreenHeaderTitle(shownSpace),
    });
  }, [navigation, shownSpace, isComingFromSpaceDetails]);

  if (space && hasLockScreen(space)) {
    return (
      <LockScreen blocks={space.lock_screen_blocks ?? []} unlockSpaceContent={unlockSpaceContent} />
    );
  }
  if (space ? isClosedToViewer(space) : error instanceof RefusedError) {
    return <PrivateSpaceTemplate />;
  }
  return (
    <MemberFiltersContext value={filters}>
      <MemberTagsBottomSheetProvider>
        <SpaceFilterProvider>
          <SpaceMembers space={space} isLoadingSpace={isLoading} refetchSpace={refetch} />
        </SpaceFilterProvider>
      </MemberTagsBottomSheetProvider>
    </MemberFiltersContext>
  );
}
