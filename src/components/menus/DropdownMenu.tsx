import { type ReactNode, useRef, useState } from 'react';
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
  type MenuContextProps,
  MenuOption,
  MenuOptions,
  MenuTrigger,
  withMenuContext,
} from 'react-native-popup-menu';

import { useTheme } from '@/components/theme/useTheme';
import { useBackRequest } from '@/device/backRequest/useBackRequest';
import { useScreenReaderFocus } from '@/device/screenReaderFocus/useScreenReaderFocus';

import { CheckIcon } from '../icons/CheckIcon';
import { ChevronDown } from '../icons/ChevronDown';
import { ChevronUp } from '../icons/ChevronUp';
import { useCoverPage } from '../sheets/PageBehindSheets';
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
        <OpenMenu>{children}</OpenMenu>
      </MenuOptions>
    </Menu>
  );
}

type OpenMenuProps = MenuContextProps & { children: ReactNode };

/** Back closes an open menu, not the screen below it. */
const OpenMenu = withMenuContext<OpenMenuProps>(function OpenMenu({ ctx, children }) {
  const { height } = useWindowDimensions();
  const surface = useRef<View>(null);
  useBackRequest(() => {
    void ctx.menuActions.closeMenu();
    return true;
  });
  useCloseWhenScreenChanges(() => void ctx.menuActions.closeMenu());
  // In this order: the focus returns to a page that is in reach again.
  useCoverPage();
  useScreenReaderFocus(surface);
  return (
    <View ref={surface} role="menu" tabIndex={-1} style={styles.surface}>
      <ScrollView keyboardShouldPersistTaps="handled" style={{ maxHeight: height / 2 }}>
        {children}
      </ScrollView>
    </View>
  );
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
  // A menu that closes can still be pressed.
  const isChosen = useRef(false);
  const choose = () => {
    if (isChosen.current) return;
    const staysOpen = onSelect() === false;
    isChosen.current = !staysOpen;
    return !staysOpen;
  };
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
      onSelect={choose}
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
  // A browser would frame the whole menu.
  surface: { outlineStyle: 'solid', outlineWidth: 0 },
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
