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
import { Menu, MenuOption, MenuOptions, MenuTrigger } from 'react-native-popup-menu';
import { useTheme } from 'styled-components/native';

import { ChevronDown } from '../icons/ChevronDown';
import { ChevronUp } from '../icons/ChevronUp';
import { Display } from '../typography/Display';

/** A small menu beside the button that opens it. Its host stands around the app's screens. */
export const DropdownMenuRoot = Menu;

type TriggerProps = {
  children: ReactNode;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
};

export function DropdownMenuTrigger({ children, accessibilityLabel, style }: TriggerProps) {
  const touchable = { accessibilityRole: 'button', accessibilityLabel, hitSlop: 12 };
  return (
    <MenuTrigger
      customStyles={{
        TriggerTouchableComponent: Pressable,
        triggerTouchable: touchable,
        triggerWrapper: style,
      }}
    >
      {children}
    </MenuTrigger>
  );
}

export function DropdownMenuContent({ children }: { children: ReactNode }) {
  const { background, border } = useTheme();
  const { height } = useWindowDimensions();
  const colors = { backgroundColor: background.primary, borderColor: border.primary };
  return (
    <MenuOptions customStyles={{ optionsContainer: [styles.content, colors] }}>
      <ScrollView style={{ maxHeight: height / 2 }}>{children}</ScrollView>
    </MenuOptions>
  );
}

type ItemProps = { title: string; onSelect: () => void };

export function DropdownMenuItem({ title, onSelect }: ItemProps) {
  return (
    <Row onSelect={onSelect}>
      <Title>{title}</Title>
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

function Row({ children, onSelect }: { children: ReactNode; onSelect: () => unknown }) {
  const { background } = useTheme();
  const touchable = {
    accessibilityRole: 'menuitem',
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

function Title({ children }: { children: string }) {
  const { labels } = useTheme();
  return (
    <View style={styles.title}>
      <Display color={labels.primary} textAlign="left">
        {children}
      </Display>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { width: 240, borderWidth: 1, borderRadius: 12, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 48, paddingHorizontal: 16, gap: 8 },
  title: { flex: 1, paddingVertical: 12 },
  sub: { paddingLeft: 12 },
});
