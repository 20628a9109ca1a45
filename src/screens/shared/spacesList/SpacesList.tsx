import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeInLeft } from 'react-native-reanimated';

import { Pressable } from '@/components/buttons/Pressable';
import { List, type ListProps } from '@/components/lists/List';
import { useTheme } from '@/components/theme/useTheme';
import { Headline } from '@/components/typography/Headline';
import { useOpenUrl } from '@/data/links/useOpenUrl';
import type { CommunityLink, Space, SpaceNotificationDetail } from '@/data/spaces/records';
import { t } from '@/i18n/translate';

import { groupSpaces } from './groupSpaces';
import { PinnedSpace } from './PinnedSpace';
import { SpaceCollectionName } from './SpaceCollectionName';
import { SpaceLineItem } from './SpaceLineItem';
import { SpacesListLinks } from './SpacesListLinks';
import { SpacesSearch } from './SpacesSearch';

type SpacesListProps = Omit<
  ListProps<string | Space>,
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
  return (
    <List
      showsVerticalScrollIndicator={false}
      {...listProps}
      data={groupSpaces(spaces)}
      keyExtractor={(row) => (typeof row === 'string' ? `group ${row}` : String(row.id))}
      getItemType={(row) => (typeof row === 'string' ? 'sectionHeader' : 'row')}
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
      ListFooterComponent={spaceLinks.length > 0 ? <Links links={spaceLinks} /> : null}
      renderItem={({ item: row }) =>
        typeof row === 'string' ? (
          <GroupHeading name={row} />
        ) : (
          <Pressable
            accessibilityLabel={row.name || String(row.id)}
            onPress={() => onPressSpaceItem(row)}
            style={styles.row}
          >
            <SpaceLineItem space={row} spaceNotificationData={spaceNotificationsObject?.[row.id]} />
          </Pressable>
        )
      }
    />
  );
}

function GroupHeading({ name }: { name: string }) {
  const { labels } = useTheme();
  // Spaces without a group keep away from the group before them.
  if (!name) return <View style={styles.gap} />;
  return (
    <Animated.View entering={FadeInLeft} style={styles.gap}>
      <SpaceCollectionName testID={name}>
        <Headline
          type="semibold"
          color={labels.primary}
          textAlign="left"
          numberOfLines={2}
          selectable={false}
        >
          {name}
        </Headline>
      </SpaceCollectionName>
    </Animated.View>
  );
}

function Links({ links }: { links: CommunityLink[] }) {
  const { labels } = useTheme();
  const { openUrl } = useOpenUrl();
  return (
    <View style={styles.gap}>
      <SpaceCollectionName>
        <Headline type="semibold" color={labels.secondary} selectable={false}>
          {t('home.links')}
        </Headline>
      </SpaceCollectionName>
      <SpacesListLinks links={links} onPress={({ url }) => void openUrl(url)} />
    </View>
  );
}

const styles = StyleSheet.create({
  gap: { paddingTop: 16 },
  row: { minHeight: 44, justifyContent: 'center', paddingVertical: 10, paddingHorizontal: 20 },
});
