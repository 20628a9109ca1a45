/*
 * Puts a pill in front of a dropdown menu and marks the active entry in it. The caller owns the
 * choice: onSelect only reports it, and the pill and the check mark change when new text and
 * activeKey come in.
 */
import { StyleSheet, View } from 'react-native';

import { ChevronDown } from '@/components/icons/ChevronDown';
import { Pill } from '@/components/inputs/Pill';
import { DropdownMenu, DropdownMenuItem } from '@/components/menus/DropdownMenu';

/**
 * The least that an entry needs. Callers may add fields, such as the tab behind it, and get them
 * back in onSelect.
 */
type Choice = { key: string; title: string };

type PillMenuProps<Item extends Choice> = {
  /** Stands on the pill. */
  text: string;
  items: readonly Item[];
  /**
   * Compared with the key of each item. If none matches, no entry is checked.
   */
  activeKey: string;
  onSelect: (item: Item) => void;
};

/** A pill that shows what is chosen and opens the other choices. */
export function PillMenu<Item extends Choice>({
  text,
  items,
  activeKey,
  onSelect,
}: PillMenuProps<Item>) {
  // The menu carries the label, so the pill inside is hidden from screen readers and kept out of
  // the tab order. Otherwise the same text would be met twice.
  return (
    <DropdownMenu
      accessibilityLabel={text}
      triggerStyle={styles.trigger}
      trigger={
        // The menu takes the taps.
        <View aria-hidden pointerEvents="none">
          <Pill
            text={text}
            iconRight={<ChevronDown size={14} />}
            accessibilityRole="none"
            tabIndex={-1}
          />
        </View>
      }
    >
      {items.map((item) => (
        <DropdownMenuItem
          key={item.key}
          title={item.title}
          isChecked={item.key === activeKey}
          onSelect={() => onSelect(item)}
        />
      ))}
    </DropdownMenu>
  );
}

const styles = StyleSheet.create({ trigger: { marginRight: 8 } });
