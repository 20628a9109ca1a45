import { memo, type ReactElement, type Ref } from 'react';
import { type LayoutChangeEvent, ScrollView, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';

import { Badge } from '../avatars/Badge';
import { type BadgeStyle, getBadgeStyle } from '../avatars/badgeStyle';
import { capitalizeFirstLetter } from '../buttons/capitalizeFirstLetter';
import { Pill } from '../inputs/Pill';
import { getBrandLabel } from '../theme/colors';

type TabPill = {
  key: string;
  testID: string;
  name?: string;
  isActive: boolean;
  /** New items behind the tab; above 0 they show as a badge. */
  count?: number;
  icon?: ReactElement;
  /** Takes the badge's place. */
  iconRight?: ReactElement;
  accessibilityLabel?: string;
  onLongPress?: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
};

type TabPillsProps = {
  pills: TabPill[];
  /** With the key of a pill that isn't active yet. */
  onPress: (key: string) => void;
  badgeStyle?: BadgeStyle;
  scrollRef?: Ref<ScrollView>;
  onScroll?: (x: number) => void;
};

/** What lies outside a scrolled area can't be pressed, and a focus ring would be cut off there. */
const ROOM_AROUND_PILLS = 5;

/** The scrollable row that both tab bars draw. */
export function TabPills({ pills, onPress, badgeStyle, scrollRef, onScroll }: TabPillsProps) {
  return (
    <ScrollView
      ref={scrollRef}
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      onScroll={onScroll && (({ nativeEvent }) => onScroll(nativeEvent.contentOffset.x))}
      // A row of chips is as high as its chips, wherever it stands.
      style={{ flexGrow: 0, marginVertical: -ROOM_AROUND_PILLS }}
      contentContainerStyle={{ paddingHorizontal: 20, paddingVertical: ROOM_AROUND_PILLS }}
    >
      {pills.map(({ key, onLayout, ...pill }) => (
        <View key={key} onLayout={onLayout}>
          <PillOfTab {...pill} tabKey={key} badgeStyle={badgeStyle} onPress={onPress} />
        </View>
      ))}
    </ScrollView>
  );
}

type PillOfTabProps = Omit<TabPill, 'key' | 'onLayout'> &
  Pick<TabPillsProps, 'onPress' | 'badgeStyle'> & { tabKey: string };

/** A tap changes two pills, and only those are drawn: it has to show at once. */
const PillOfTab = memo(function PillOfTab({
  tabKey,
  name,
  isActive,
  count = 0,
  icon,
  iconRight,
  badgeStyle,
  onPress,
  ...pill
}: PillOfTabProps) {
  const theme = useTheme();
  const { background, grays } = theme;
  const activeColor = background.button || background.brand;
  // On a pill of its own colour a badge would be a number without a shape.
  const isHidden = isActive && badgeStyle && getBadgeStyle(theme)[badgeStyle] === activeColor;
  const badge = count > 0 && (
    <Badge quantity={count} badgeStyle={isHidden ? 'primary' : badgeStyle} />
  );
  return (
    <Pill
      {...pill}
      text={capitalizeFirstLetter(name)}
      isActive={isActive}
      activeColor={activeColor}
      inactiveColor={grays.senary}
      activeTextColor={getBrandLabel(theme, activeColor)}
      useBorders={false}
      marginRight={8}
      iconLeft={icon}
      iconRight={iconRight ?? (badge || undefined)}
      onPress={() => !isActive && onPress(tabKey)}
    />
  );
});
