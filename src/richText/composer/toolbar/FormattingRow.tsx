import { type ComponentType } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { BoldIcon } from '@/components/icons/BoldIcon';
import type { IconProps } from '@/components/icons/createIcon';
import { ItalicIcon } from '@/components/icons/ItalicIcon';
import { LinkIcon } from '@/components/icons/LinkIcon';
import { StrikeoutIcon } from '@/components/icons/StrikeoutIcon';
import { UnderlineIcon } from '@/components/icons/UnderlineIcon';
import { useTheme } from '@/components/theme/useTheme';
import { t } from '@/i18n/translate';

import type { ActiveFormat, TextFormat } from '../editorTypes';
import { FadingRow } from './FadingRow';

type FormattingRowProps = {
  activeFormats: ActiveFormat[];
  onPressFormat: (format: TextFormat) => void;
  onPressLink: () => void;
};

/** Marks for the selected text, or for what is typed next. */
export function FormattingRow({ activeFormats, onPressFormat, onPressLink }: FormattingRowProps) {
  const toggle = (format: TextFormat) => ({
    isActive: activeFormats.includes(format),
    onPress: () => onPressFormat(format),
  });
  return (
    <FadingRow>
      <FormatButton Icon={BoldIcon} label={t('controls.bold')} {...toggle('bold')} />
      <FormatButton Icon={ItalicIcon} label={t('controls.italic')} {...toggle('italic')} />
      <FormatButton Icon={UnderlineIcon} label={t('controls.underline')} {...toggle('underline')} />
      <FormatButton
        Icon={StrikeoutIcon}
        label={t('controls.strikethrough')}
        {...toggle('strikethrough')}
      />
      <FormatButton
        Icon={LinkIcon}
        label={t('link.link')}
        isActive={activeFormats.includes('link')}
        onPress={onPressLink}
      />
    </FadingRow>
  );
}

type FormatButtonProps = {
  Icon: ComponentType<IconProps>;
  label: string;
  isActive: boolean;
  onPress: () => void;
};

function FormatButton({ Icon, label, isActive, onPress }: FormatButtonProps) {
  const { background, labels } = useTheme();
  return (
    <TouchableOpacity
      accessibilityLabel={label}
      accessibilityRole="button"
      aria-pressed={isActive}
      onPress={onPress}
      style={[styles.button, { backgroundColor: background.primary }]}
    >
      <View style={[styles.icon, isActive && { backgroundColor: background.tertiary }]}>
        <Icon color={labels.tertiary} />
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', width: 45, height: 44 },
  icon: { padding: 4, borderRadius: 4 },
});
