import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';

import { Pressable } from '../buttons/Pressable';
import { Skeleton } from '../skeleton/Skeleton';
import { Display } from '../typography/Display';

type ListItemProps = {
  text?: string;
  textColor?: string;
  /** Takes the place of the text. */
  children?: ReactNode;
  leftComponent?: ReactElement;
  rightComponent?: ReactElement;
  onPress?: () => void;
  isPressable?: boolean;
  /** Set on rows of which one is chosen. */
  isChecked?: boolean;
  isLoading?: boolean;
  hasSeparator?: boolean;
  /** Without it the row is named by all that stands in it, a count included. */
  accessibilityLabel?: string;
  testId?: string;
};

/** A row of a settings list. */
export function ListItem({
  text,
  textColor,
  children,
  leftComponent,
  rightComponent,
  onPress,
  isPressable = true,
  isChecked,
  isLoading = false,
  hasSeparator = true,
  accessibilityLabel,
  testId,
}: ListItemProps) {
  const { labels, separators } = useTheme();
  const row = { accessibilityLabel, style: styles.row, testID: testId };
  const content = (
    <>
      <View style={styles.start}>
        {leftComponent && <View style={styles.left}>{leftComponent}</View>}
        {children ?? (
          <Display color={textColor ?? labels.primary} textAlign="left">
            {text}
          </Display>
        )}
      </View>
      {rightComponent}
    </>
  );
  return (
    <View style={styles.item}>
      {isLoading ? (
        <View style={styles.row}>
          <Skeleton.Row width="100%" height={20} shouldAddMargin={false} />
        </View>
      ) : isPressable && onPress ? (
        <Pressable
          {...row}
          {...(isChecked !== undefined && {
            accessibilityRole: 'radio',
            'aria-checked': isChecked,
          })}
          onPress={() => onPress()}
        >
          {content}
        </Pressable>
      ) : (
        // No button: a screen reader goes straight to the switch or the like at the end.
        <View {...row}>{content}</View>
      )}
      {hasSeparator && (
        <View style={[styles.separator, { backgroundColor: separators.translucent }]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  item: { width: '100%' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 44,
    paddingVertical: 10,
    paddingHorizontal: 20,
  },
  start: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  left: { marginRight: 10 },
  separator: { height: 0.5, marginLeft: 18 },
});
