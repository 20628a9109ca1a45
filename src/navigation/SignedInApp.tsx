import { ActionSheetProvider } from '@expo/react-native-action-sheet';
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';

import { usePrefetchAppContent } from '@/api/queries/usePrefetchAppContent';
import { MemberTagsBottomSheetProvider } from '@/components/memberTags/MemberTagsBottomSheetProvider';
import { useUserSession } from '@/contexts/UserSessionContext';

import { NavigationSkeleton } from './NavigationSkeleton';
import { RootNavigator } from './RootNavigator';

/** The root stack, built anew for each community whose member has to be loaded first. */
export function SignedInApp() {
  const { isLoading } = useUserSession();
  return (
    <>
      <Prefetch />
      <ActionSheetProvider useNativeDriver={false}>
        <BottomSheetModalProvider>
          <MemberTagsBottomSheetProvider>
            {isLoading ? <NavigationSkeleton /> : <RootNavigator />}
          </MemberTagsBottomSheetProvider>
        </BottomSheetModalProvider>
      </ActionSheetProvider>
    </>
  );
}

/** A component of its own: each answer draws the one that reads it anew. */
function Prefetch() {
  const { token } = useUserSession();
  usePrefetchAppContent({ token });
  return null;
}
