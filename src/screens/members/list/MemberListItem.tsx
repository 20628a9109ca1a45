/*
 * Draws a person as a pressable row: picture, name, optional headline and something at the end.
 * The end is the caller's own content, a checkbox, an arrow or nothing, and the same choice
 * decides how the row is announced to screen readers. The row keeps no selection itself; it
 * reports presses and shows the `isSelected` it is given.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { PhotoProfile } from '@/components/avatars/PhotoProfile';
import { Pressable } from '@/components/buttons/Pressable';
import { ChevronRight } from '@/components/icons/ChevronRight';
import { CheckboxMark } from '@/components/inputs/Checkbox';
import { useHaptics } from '@/components/sheets/useHaptics';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { inWords } from '@/utils/inWords';

/** Members, participants of a chat and agents all have what a row shows. */
export type ListedPerson = { name: string; avatar_url?: string | null; headline?: string | null };

type MemberListItemProps<Person> = {
  member: Person;
  onPress: (member: Person) => void;
  isSelected?: boolean;
  isDisabled?: boolean;
  /**
   * Makes presses give haptic feedback and puts a checkbox where the arrow would be.
   */
  selectable?: boolean;
  /**
   * When false, the arrow disappears as well as the checkbox; `rightContent` is still shown.
   */
  hasToShowSelectBox?: boolean;
  /** By default the name and the headline. */
  accessibilityLabel?: string;
  /** Takes the place of whatever stands at the end of the row. */
  rightContent?: ReactElement;
};

/**
 * Generic, so that `onPress` gets back the caller's own type with all its fields, not just the
 * three shown here.
 */
export function MemberListItem<Person extends ListedPerson>({
  member,
  onPress,
  isSelected = false,
  isDisabled = false,
  selectable = false,
  hasToShowSelectBox = true,
  accessibilityLabel,
  rightContent,
}: MemberListItemProps<Person>) {
  const { labels } = useTheme();
  const haptics = useHaptics();
  const { name, avatar_url, headline } = member;

  const press = () => {
    // Depends on `selectable` alone, so a row whose checkbox is hidden or replaced still gives the
    // feedback.
    if (selectable) haptics.selection();
    onPress(member);
  };

  // The order matters: the caller's content wins even when the select box is turned off.
  const renderRightContent = () => {
    if (rightContent) return rightContent;
    if (!hasToShowSelectBox) return null;
    return selectable ? (
      <CheckboxMark checked={isSelected} />
    ) : (
      <ChevronRight color={labels.secondary} size={24} />
    );
  };

  // Must match the one case in which `renderRightContent` draws the checkbox. Otherwise screen
  // readers would announce a checkbox that is not there, or miss one that is.
  const isCheckbox = selectable && hasToShowSelectBox && !rightContent;
  // For a selected Ana this gives "Deselect Member Ana", naming what a press will do. A label from
  // the caller replaces the whole text, headline included.
  const shownName = isCheckbox ? `${isSelected ? 'Deselect' : 'Select'} Member ${name}` : name;
  return (
    <Pressable
      accessibilityLabel={accessibilityLabel ?? inWords(shownName, headline)}
      {...(isCheckbox && { accessibilityRole: 'checkbox', 'aria-checked': isSelected })}
      disabled={isDisabled}
      onPress={press}
      pointerEvents={isDisabled ? 'none' : 'auto'}
      style={[styles.row, isDisabled && styles.disabled]}
    >
      <PhotoProfile name={name} source={{ uri: avatar_url ?? '' }} size="md" />
      <View style={styles.texts}>
        <Display
          type="subhead-semibold"
          color={labels.primary}
          textAlign="left"
          numberOfLines={1}
          accessibilityLabel="Full Name"
        >
          {name}
        </Display>
        {headline ? (
          <Display type="footnote" color={labels.tertiary} textAlign="left" numberOfLines={1}>
            {headline}
          </Display>
        ) : null}
      </View>
      {renderRightContent()}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    paddingVertical: 8,
    paddingHorizontal: 20,
  },
  disabled: { opacity: 0.6 },
  texts: { flex: 1, gap: 2, marginLeft: 16, marginRight: 20 },
});
