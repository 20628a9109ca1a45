import type { ReactNode } from 'react';

import { ThemeContextProvider } from '@/components/theme/ThemeContext';
import { BlockedUsersProvider } from '@/contexts/BlockedUsersContext';
import { CommunitiesProvider } from '@/contexts/CommunitiesContext';
import { CommunityProvider } from '@/contexts/CommunityContext';
import { CommunityMemberProvider } from '@/contexts/CommunityMemberContext';
import { DeviceInfoProvider } from '@/contexts/DeviceInfoContext';
import { QuizProgressProvider } from '@/contexts/QuizProgressContext';
import { RouteNameProvider } from '@/contexts/RouteNameContext';
import { UserSessionProvider } from '@/contexts/UserSessionContext';

/** Each provider may use only those around it: the session keeps its state in the three before it. */
export function AppContextProvider({ children }: { children: ReactNode }) {
  return (
    <ThemeContextProvider>
      <RouteNameProvider>
        <CommunitiesProvider>
          <CommunityProvider>
            <CommunityMemberProvider>
              <UserSessionProvider>
                <DeviceInfoProvider>
                  <BlockedUsersProvider>
                    <QuizProgressProvider>{children}</QuizProgressProvider>
                  </BlockedUsersProvider>
                </DeviceInfoProvider>
              </UserSessionProvider>
            </CommunityMemberProvider>
          </CommunityProvider>
        </CommunitiesProvider>
      </RouteNameProvider>
    </ThemeContextProvider>
  );
}
