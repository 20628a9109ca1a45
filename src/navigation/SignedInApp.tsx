import { ActionSheetProvider } from '@expo/react-native-action-sheet';
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { useLayoutEffect, useState } from 'react';
import { MenuProvider } from 'react-native-popup-menu';

import { PageBehindSheets } from '@/components/sheets/PageBehindSheets';
import { useLiveRoomList } from '@/data/chat/live';
import { usePrefetchAppContent } from '@/data/home/usePrefetchAppContent';
import { useLiveCounts } from '@/data/notifications/live';
import { useUserSession } from '@/data/session/UserSessionContext';
import { MemberTagsBottomSheetProvider } from '@/screens/shared/memberTags/MemberTagsBottomSheetProvider';

import { RootNavigator } from './RootNavigator';

/** The root stack, built anew for each community: what is open belongs to the one before. */
export function SignedInApp() {
  const { isLoading, currentCommunity } = useUserSession();
  const communityId = currentCommunity?.id;
  const [builtFor, setBuiltFor] = useState(communityId);
  // The open screens are forgotten only when the stack is gone for one drawing.
  useLayoutEffect(() => setBuiltFor(communityId), [communityId]);

  return (
    <>
      <BackgroundWork />
      <ActionSheetProvider useNativeDriver={false}>
        <MenuProvider>
          <BottomSheetModalProvider>
            <MemberTagsBottomSheetProvider>
              <PageBehindSheets>
                {!isLoading && builtFor === communityId && <RootNavigator />}
              </PageBehindSheets>
            </MemberTagsBottomSheetProvider>
          </BottomSheetModalProvider>
        </MenuProvider>
      </ActionSheetProvider>
    </>
  );
}

/** A component of its own: each answer draws the one that reads it anew. */
function BackgroundWork() {
  const { token } = useUserSession();
  usePrefetchAppContent({ token });
  useLiveCounts();
  useLiveRoomList();
  return null;
}
