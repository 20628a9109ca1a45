/*
 * Nests the providers from which the rest of the app reads its shared state. Their order matters,
 * because context only reaches inwards: a provider moved outside one that it reads from would get
 * that context's default instead of the live value.
 */
import type { ReactNode } from 'react';

import { ThemeContextProvider } from '@/components/theme/ThemeContext';
import { QuizProgressProvider } from '@/data/courses/QuizProgressContext';
import { BlockedUsersProvider } from '@/data/members/BlockedUsersContext';
import { CommunitiesProvider } from '@/data/session/CommunitiesContext';
import { CommunityProvider } from '@/data/session/CommunityContext';
import { CommunityMemberProvider } from '@/data/session/CommunityMemberContext';
import { DeviceInfoProvider } from '@/data/session/DeviceInfoContext';
import { useBrandedColors } from '@/data/session/useBrandedColors';
import { UserSessionProvider } from '@/data/session/UserSessionContext';
import { RouteNameProvider } from '@/routes/RouteNameContext';

/** Each provider may use only those around it: the session keeps its state in the three before it. */
export function AppContextProvider({ children }: { children: ReactNode }) {
  // `useBrandedColors` runs in this component, outside the providers below, so it can't read their
  // contexts. What `App` puts around this component, such as the query client, is within its
  // reach.
  return (
    <ThemeContextProvider brandedColors={useBrandedColors()}>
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
