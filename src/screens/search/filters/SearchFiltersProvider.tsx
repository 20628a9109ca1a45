import type { ReactNode } from 'react';

import { AuthorFilterProvider } from './AuthorFilterProvider';
import { EventStatusFilterProvider } from './EventStatusFilterProvider';
import { MemberTagFilterProvider } from './MemberTagFilterProvider';
import { SearchOrderByProvider } from './SearchOrderByProvider';
import { SearchSpaceFilterProvider } from './SearchSpaceFilterProvider';
import { TopicsFilterProvider } from './TopicsFilterProvider';

/** What the search is narrowed to and how its results are ordered, with the sheets to pick from. */
export const SearchFiltersProvider = ({ children }: { children: ReactNode }) => (
  <AuthorFilterProvider>
    <EventStatusFilterProvider>
      <MemberTagFilterProvider>
        <SearchOrderByProvider>
          <SearchSpaceFilterProvider>
            <TopicsFilterProvider>{children}</TopicsFilterProvider>
          </SearchSpaceFilterProvider>
        </SearchOrderByProvider>
      </MemberTagFilterProvider>
    </EventStatusFilterProvider>
  </AuthorFilterProvider>
);
