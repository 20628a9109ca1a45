import { StackActions, useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { inWords } from '@/utils/inWords';

import { Display } from '../typography/Display';
import { type FacePileMember, FacesInRow, StackedFaces } from './FacePileFaces';
import { getFacePileLabel } from './getFacePileLabel';
import type { PhotoProfileSize } from './photoSize';

type FacePileProps = {
  firstThreeMembers?: FacePileMember[];
  totalCount?: number;
  /** Of the avatars in a row; the stacked ones have sizes of their own. */
  avatarImageSize?: PhotoProfileSize;
  /** How many members the row shows; all of them when not given. */
  size?: number;
  orientation?: 'horizontal' | 'vertical';
  hasToShowLabel?: boolean;
  /** The "Liked by" text. */
  showLabel?: boolean;
  /** Counts the members beyond three instead of naming any. */
  shouldShowPlusSign?: boolean;
  status?: string | null;
  /** Without it the pile can't be pressed. */
  contentType?: string;
  contentId?: string;
  /** Instead of opening the list of likers. */
  onPress?: () => void;
};

export const FacePile = memo(function FacePile({
  firstThreeMembers = [],
  totalCount = 0,
  avatarImageSize,
  size,
  orientation = 'horizontal',
  hasToShowLabel = true,
  showLabel = true,
  shouldShowPlusSign = false,
  status,
  contentType,
  contentId,
  onPress,
}: FacePileProps) {
  const navigation = useNavigation();
  if (firstThreeMembers.length === 0) return null;

  const openLikedBy = () => {
    const params = { contentId, contentType, firstThreeMembers, totalCount };
    navigation.dispatch(StackActions.push('LikedByScreen', params));
  };
  const label = getFacePileLabel({
    members: firstThreeMembers,
    totalCount,
    showLabel,
    shouldShowPlusSign,
  });

  const pile = (
    <>
      {orientation === 'horizontal' ? (
        <FacesInRow members={firstThreeMembers.slice(0, size)} avatarSize={avatarImageSize} />
      ) : (
        <StackedFaces members={firstThreeMembers} status={status} />
      )}
      {hasToShowLabel && label && (
        <View style={styles.label}>
          <Display type={avatarImageSize === 'lg' ? 'subhead' : 'footnote'} selectable={false}>
            {label}
          </Display>
        </View>
      )}
    </>
  );

  const container = { testID: 'face-pile-container', style: styles.container };
  if (!contentType) return <View {...container}>{pile}</View>;
  return (
    <TouchableOpacity
      {...container}
      accessibilityLabel={
        shouldShowPlusSign ? inWords(...firstThreeMembers.map(({ name }) => name), label) : label
      }
      accessibilityRole="button"
      hitSlop={8}
      onPress={onPress ?? openLikedBy}
    >
      {pile}
    </TouchableOpacity>
  );
}, isSamePile);

/** The content's id counts as well: two posts may have been liked by the same members. */
function isSamePile(before: FacePileProps, after: FacePileProps) {
  return (
    before.totalCount === after.totalCount &&
    before.contentId === after.contentId &&
    JSON.stringify(before.firstThreeMembers) === JSON.stringify(after.firstThreeMembers)
  );
}

const styles = StyleSheet.create({
  container: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  label: { marginLeft: 8, justifyContent: 'center', flexShrink: 1 },
});
