/*
 * Turns the spaces into flat rows with `groupSpaces`, group names among the spaces, and gives them
 * to a single `List`. The caller's header, the search and the pinned space scroll along above the
 * rows, in that order, and the links below them. The component keeps no state: search text and
 * presses go out through callbacks, and the caller answers with new props.
 */
import type { ReactElement } from 'react';

import { List, type ListProps } from '@/components/lists/List';
import type { CommunityLink, Space, SpaceNotificationDetail } from '@/data/spaces/records';

import { groupSpaces } from './groupSpaces';
import { PinnedSpace } from './PinnedSpace';
import { SpacesListLinks } from './SpacesListLinks';
import { getRowKey, getRowType, SpacesListRow, type SpacesRow } from './SpacesListRow';
import { SpacesSearch } from './SpacesSearch';

/**
 * The props left out are set by the component itself, so a caller can't pass one that would be
 * overwritten. `ListHeaderComponent` comes back below as an element only, because it is placed
 * inside a fragment.
 */
type SpacesListProps = Omit<
  ListProps<SpacesRow>,
  | 'data'
  | 'renderItem'
  | 'keyExtractor'
  | 'getItemType'
  | 'ListHeaderComponent'
  | 'ListFooterComponent'
> & {
  ListHeaderComponent?: ReactElement;
  spaces: Space[];
  onPressSpaceItem: (space: Space) => void;
  shouldShowSearch?: boolean;
  /** The caller filters the spaces by it. */
  searchText?: string;
  onSearchTextChange?: (text: string) => void;
  /** Pinned above the groups. */
  defaultSpace?: Space;
  onPressDefaultSpace?: () => void;
  spaceLinks?: CommunityLink[];
  /** What is unread, by the space's id. */
  spaceNotificationsObject?: Record<string, SpaceNotificationDetail>;
};

/** Spaces under the names of their groups, to pick or to open. */
export function SpacesList({
  spaces,
  onPressSpaceItem,
  shouldShowSearch = false,
  searchText,
  onSearchTextChange,
  defaultSpace,
  onPressDefaultSpace,
  spaceLinks = [],
  spaceNotificationsObject,
  ListHeaderComponent,
  ...listProps
}: SpacesListProps) {
  // The scroll indicator stands before the spread, so the caller may turn it on again; the props
  // after the spread are fixed.
  return (
    <List
      showsVerticalScrollIndicator={false}
      {...listProps}
      data={groupSpaces(spaces)}
      keyExtractor={getRowKey}
      getItemType={getRowType}
      ListHeaderComponent={
        <>
          {ListHeaderComponent}
          {shouldShowSearch && (
            <SpacesSearch searchText={searchText} onSearchTextChange={onSearchTextChange} />
          )}
          {defaultSpace && (
            <PinnedSpace defaultSpace={defaultSpace} onPressDefaultSpace={onPressDefaultSpace} />
          )}
        </>
      }
      ListFooterComponent={<SpacesListLinks links={spaceLinks} />}
      renderItem={({ item: row }) => (
        <SpacesListRow
          row={row}
          onPressSpaceItem={onPressSpaceItem}
          spaceNotificationsObject={spaceNotificationsObject}
        />
      )}
    />
  );
}
