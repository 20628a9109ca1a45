/*
 * Draws a file as a bordered row with an icon, its name and a line of details. The content type
 * picks both the icon and the type text, and the size picks its own unit. A press is left to the
 * caller, while a long press comes from useLongPress.
 */
import { StyleSheet } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { useTheme } from '@/components/theme/useTheme';

import { FileSummary } from './FileSummary';
import {
  convertBytesToKiloBytes,
  convertBytesToMegaBytes,
  getFileType,
  isBiggerThanOneMB,
} from './fileTexts';
import { getIconByContentType } from './getIconByContentType';
import { useLongPress } from './longPress';

type FileItemProps = {
  /**
   * May be NaN when the size is unknown; the details then leave out size and separator.
   */
  byteSize: number;
  contentType: string;
  filename: string;
  /** Stands between the size and the type. */
  separator?: string;
  onPress: () => void;
};

export function FileItem({
  byteSize,
  contentType,
  filename,
  separator = '•',
  onPress,
}: FileItemProps) {
  const { border } = useTheme();
  const onLongPress = useLongPress();
  // Worked out for NaN as well, but the finite check below keeps that result off the screen.
  const size = isBiggerThanOneMB(byteSize)
    ? convertBytesToMegaBytes(byteSize)
    : convertBytesToKiloBytes(byteSize);
  const fileType = getFileType(contentType);
  return (
    <Pressable
      accessibilityLabel={filename}
      onPress={onPress}
      onLongPress={onLongPress}
      style={[styles.row, { borderColor: border.primary }]}
    >
      <FileSummary
        icon={getIconByContentType(contentType, { color: 'white', size: 26 })}
        name={filename}
        details={Number.isFinite(byteSize) ? `${size} ${separator} ${fileType}` : fileType}
      />
    </Pressable>
  );
}

/**
 * The height is a minimum, so larger text can make the row grow. The border colour is set at
 * render because it comes from the theme.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    width: '100%',
    minHeight: 56,
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 10,
    overflow: 'hidden',
  },
});
