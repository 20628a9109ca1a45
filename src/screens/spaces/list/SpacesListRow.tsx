/*
 * Draws one row of `SpacesList`: a string as the heading of a group, an object as a space that can
 * be pressed. The key, the row type and the component each make the same `typeof` check, so a new
 * kind of row has to be added to all three.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { FadeInLeft } from 'react-native-reanimated';

import { Pressable } from '@/components/buttons/Pressable';
import { useTheme } from '@/components/theme/useTheme';
import { Headline } from '@/components/typography/Headline';
import type { Space, SpaceNotificationDetail } from '@/data/spaces/records';

import { SpaceCollectionName } from './SpaceCollectionName';
import { SpaceLineItem } from './SpaceLineItem';

/** The name of a group or one of its spaces, as `groupSpaces` gives them. */
export type SpacesRow = string | Space;

/**
 * The prefix keeps a group named `12` apart from the space with the id 12. Two groups of the same
 * name would still share a key.
 */
export const getRowKey = (row: SpacesRow) =>
  typeof row === 'string' ? `group ${row}` : String(row.id);

/**
 * Headings and spaces are laid out differently, so the list is told which is which.
 */
export const getRowType = (row: SpacesRow) => (typeof row === 'string' ? 'sectionHeader' : 'row');

type SpacesListRowProps = {
  row: SpacesRow;
  onPressSpaceItem: (space: Space) => void;
  /** What is unread, by the space's id. */
  spaceNotificationsObject?: Record<string, SpaceNotificationDetail>;
};

export function SpacesListRow({
  row,
  onPressSpaceItem,
  spaceNotificationsObject,
}: SpacesListRowProps) {
  if (typeof row === 'string') return <GroupHeading name={row} />;
  // A missing map or a space without an entry gives undefined, which `SpaceLineItem` takes as
  // nothing new.
  return (
    <Pressable
      accessibilityLabel={row.name || String(row.id)}
      onPress={() => onPressSpaceItem(row)}
      style={styles.row}
    >
      <SpaceLineItem space={row} spaceNotificationData={spaceNotificationsObject?.[row.id]} />
    </Pressable>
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

const styles = StyleSheet.create({
  gap: { paddingTop: 16 },
  row: { minHeight: 44, justifyContent: 'center', paddingVertical: 10, paddingHorizontal: 20 },
});
