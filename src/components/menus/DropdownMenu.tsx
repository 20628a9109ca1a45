import { type ReactNode, useState } from 'react';
import {
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import {
  Menu,
  MenuOption,
  MenuOptions,
  MenuTrigger,
  withMenuContext,
} from 'react-native-popup-menu';

import { useTheme } from '@/components/theme/useTheme';
import { useBackRequest } from '@/device/backRequest/useBackRequest';

import { CheckIcon } from '../icons/CheckIcon';
import { ChevronDown } from '../icons/ChevronDown';
import { ChevronUp } from '../icons/ChevronUp';
import { useCloseWhenScreenChanges } from '../sheets/useCloseWhenScreenChanges';
import { Display } from '../typography/Display';

type DropdownMenuProps = {
  /** What stands on the screen and opens the menu. */
  trigger: ReactNode;
  triggerStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  children: ReactNode;
};

/** A small menu beside the button that opens it. */
export function DropdownMenu({
  trigger,
  triggerStyle,
  accessibilityLabel,
  children,
}: DropdownMenuProps) {
  const { background, border } = useTheme();
  const { height } = useWindowDimensions();
  const colors = { backgroundColor: background.secondary, borderColor: border.primary };
  // The library finds the trigger and the options only as direct children of its menu.
  return (
    <Menu>
      <MenuTrigger
        customStyles={{
          TriggerTouchableComponent: Pressable,
          triggerTouchable: { accessibilityRole: 'button', accessibilityLabel, hitSlop: 12 },
          triggerWrapper: triggerStyle,
        }}
      >
        {trigger}
      </MenuTrigger>
      <MenuOptions customStyles={{ optionsContainer: [styles.options, colors] }}>
        <CloseOnBack />
        <ScrollView style={{ maxHeight: height / 2 }}>{children}</ScrollView>
      </MenuOptions>
    </Menu>
  );
}

type OpenMenu = { ctx: { menuActions: { closeMenu: () => void } } };

/** Back closes an open menu, not the screen below it. */
const CloseOnBack = withMenuContext(function CloseOnBack({ ctx }: OpenMenu) {
  useBackRequest(() => {
    ctx.menuActions.closeMenu();
    return true;
  });
  useCloseWhenScreenChanges(() => ctx.menuActions.closeMenu());
  return null;
});

type ItemProps = {
  title: string;
  onSelect: () => void;
  /** For the items of a choice: marks the one that holds. */
  isChecked?: boolean;
  isDestructive?: boolean;
};

export function DropdownMenuItem({ title, onSelect, isChecked, isDestructive }: ItemProps) {
  const { labels, messaging } = useTheme();
  return (
    <Row onSelect={onSelect} isChecked={isChecked}>
      <Title color={isDestructive ? messaging.red : undefined}>{title}</Title>
      {isChecked && <CheckIcon size={18} color={labels.primary} />}
    </Row>
  );
}

/** Items that show when their title is pressed. */
export function DropdownMenuSub({ title, children }: { title: string; children: ReactNode }) {
  const [isOpen, setIsOpen] = useState(false);
  const { labels } = useTheme();
  const Chevron = isOpen ? ChevronUp : ChevronDown;
  const toggle = () => {
    setIsOpen(!isOpen);
    // The menu stays.
    return false;
  };
  return (
    <>
      <Row onSelect={toggle}>
        <Title>{title}</Title>
        <Chevron size={16} color={labels.secondary} />
      </Row>
      {isOpen && <View style={styles.sub}>{children}</View>}
    </>
  );
}

type RowProps = { children: ReactNode; onSelect: () => unknown; isChecked?: boolean };

function Row({ children, onSelect, isChecked }: RowProps) {
  const { background } = useTheme();
  const touchable = {
    ...(isChecked === undefined
      ? { accessibilityRole: 'menuitem' }
      : { role: 'menuitemcheckbox', 'aria-checked': isChecked }),
    style: ({ pressed }: { pressed: boolean }) => ({
      backgroundColor: pressed ? background.tertiary : undefined,
    }),
  };
  return (
    <MenuOption
      onSelect={onSelect}
      customStyles={{
        OptionTouchableComponent: Pressable,
        optionTouchable: touchable,
        optionWrapper: styles.row,
      }}
    >
      {children}
    </MenuOption>
  );
}

function Title({ children, color }: { children: string; color?: string }) {
  const { labels } = useTheme();
  return (
    <View style={styles.title}>
      <Display color={color ?? labels.primary} textAlign="left">
        {children}
      </Display>
    </View>
  );
}

const styles = StyleSheet.create({
  options: {
    width: 240,
    borderWidth: 1,
    borderRadius: 12,
    overflow: 'hidden',
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.15,
    shadowRadius: 16,
  },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 48, paddingHorizontal: 16, gap: 8 },
  title: { flex: 1, paddingVertical: 12 },
  sub: { paddingLeft: 12 },
});
