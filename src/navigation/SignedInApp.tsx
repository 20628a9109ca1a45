import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { useSetAtom } from 'jotai';
import { useLayoutEffect, useState } from 'react';
import { MenuProvider } from 'react-native-popup-menu';

import { LoadsAheadContext } from '@/api/query/useScreen';
import { ActionSheetProvider } from '@/components/sheets/ActionSheetProvider';
import { PageBehindSheets } from '@/components/sheets/PageBehindSheets';
import { OpenLinkContext } from '@/components/typography/TextLink';
import { useLiveRoomList } from '@/data/chat/live';
import { activeTopicAtom } from '@/data/home/homeAtoms';
import { restoreHome } from '@/data/home/keptHome';
import { usePrefetchAppContent } from '@/data/home/usePrefetchAppContent';
import { useOpenUrl } from '@/data/links/useOpenUrl';
import { memberDirectoryFiltersAtom } from '@/data/members/directoryFilters';
import { useLiveCounts } from '@/data/notifications/live';
import { useUserSession } from '@/data/session/UserSessionContext';
import { CommunityNotAvailableScreen } from '@/screens/fallback/CommunityNotAvailableScreen';
import { MemberTagsBottomSheetProvider } from '@/screens/members/tags/MemberTagsBottomSheetProvider';

import { RootNavigator } from './RootNavigator';

// Begun before the first drawing, in which the home list would otherwise be empty.
restoreHome().catch((error: unknown) => console.warn('Error loading the last home:', error));

type SignedInAppProps = {
  failure: Error | null;
  /** Asks again for the session, which keeps the member waiting. */
  onRetry?: () => void;
};

/**
 * The root stack. Each community has a new one, because the open screens belong to the community
 * before.
 */
export function SignedInApp({ failure, onRetry }: SignedInAppProps) {
  const { isLoading, isLockedOut, chosenCommunityId } = useUserSession();
  const isAvailable = !isLockedOut && !onRetry;
  const [builtFor, setBuiltFor] = useState(chosenCommunityId);
  // The stack forgets its open screens only when it is missing from one drawing.
  useLayoutEffect(() => setBuiltFor(chosenCommunityId), [chosenCommunityId]);

  const setTopic = useSetAtom(activeTopicAtom);
  const setMemberFilters = useSetAtom(memberDirectoryFiltersAtom);
  // The topics, tags and members that were chosen mean nothing in another community, whose lists
  // would look empty.
  useLayoutEffect(() => {
    setTopic(undefined);
    setMemberFilters([]);
  }, [chosenCommunityId, setTopic, setMemberFilters]);

  const { openUrl } = useOpenUrl();
  return (
    <OpenLinkContext value={(url) => void openUrl(url)}>
      <LoadsAheadContext value>{isAvailable && <BackgroundWork />}</LoadsAheadContext>
      <ActionSheetProvider>
        <MenuProvider>
          <BottomSheetModalProvider>
            <MemberTagsBottomSheetProvider key={chosenCommunityId}>
              <PageBehindSheets>
                {isAvailable ? (
                  !isLoading && builtFor === chosenCommunityId && <RootNavigator />
                ) : (
                  <CommunityNotAvailableScreen failure={failure} onRetry={onRetry} />
                )}
              </PageBehindSheets>
            </MemberTagsBottomSheetProvider>
          </BottomSheetModalProvider>
        </MenuProvider>
      </ActionSheetProvider>
    </OpenLinkContext>
  );
}

/** A component of its own, because each answer draws the component again that reads it. */
function BackgroundWork() {
  const { token } = useUserSession();
  usePrefetchAppContent({ token });
  useLiveCounts();
  useLiveRoomList();
  return null;
}
