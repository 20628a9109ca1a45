import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Label, LabelTypes } from '@/components/typography/Label';

import {
  convertBytesToKiloBytes,
  convertBytesToMegaBytes,
  getFileType,
  isBiggerThanOneMB,
} from './fileTexts';
import { getIconByContentType } from './getIconByContentType';

type FileItemProps = {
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
  const { border, labels } = useTheme();
  const size = isBiggerThanOneMB(byteSize)
    ? convertBytesToMegaBytes(byteSize)
    : convertBytesToKiloBytes(byteSize);
  const fileType = getFileType(contentType);
  return (
    <Pressable
      accessibilityLabel={filename}
      onPress={onPress}
      style={[styles.row, { borderColor: border.primary }]}
    >
      <View style={[styles.icon, { backgroundColor: labels.quaternary }]}>
        {getIconByContentType(contentType, { color: 'white', size: 26 })}
      </View>
      <View style={styles.texts}>
        <Display type="subhead-semibold" textAlign="left" numberOfLines={1} ellipsizeMode="middle">
          {filename}
        </Display>
        <Label
          type={LabelTypes.Xs}
          color={labels.tertiary}
          textAlign="left"
          numberOfLines={1}
          selectable={false}
        >
          {Number.isFinite(byteSize) ? `${size} ${separator} ${fileType}` : fileType}
        </Label>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    width: '100%',
    height: 56,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 10,
    overflow: 'hidden',
  },
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
    borderRadius: 6,
  },
  texts: { flex: 1, gap: 2 },
});
