import { StyleSheet, View } from 'react-native';

import { EyeIcon } from '@/components/icons/EyeIcon';
import { useTheme } from '@/components/theme/useTheme';
import { Display, type DisplayProps } from '@/components/typography/Display';
import { useOpenUrl } from '@/data/links/useOpenUrl';
import type { MemberProfileField } from '@/data/members/records';
import { t } from '@/i18n/translate';

import { getFieldInfo } from './profileFields';

type ProfileFieldProps = {
  field: MemberProfileField;
  /** Others don't see it. */
  isPrivate?: boolean;
  onSetActive: DisplayProps['onSetActive'];
};

/** A question of the community and the member's answer. */
export function ProfileField({ field, isPrivate = false, onSetActive }: ProfileFieldProps) {
  const { background, labels } = useTheme();
  const { openUrl } = useOpenUrl();
  const value = getFieldInfo(field);
  const text = value ?? t('account.emptyField');
  return (
    <View style={styles.field}>
      <View style={styles.label}>
        <Display
          type={isPrivate ? 'subhead-bold' : 'footnote-semibold'}
          color={labels.primary}
          textAlign="left"
          style={styles.text}
          testID={`${isPrivate ? 'private' : 'public'}-custom-field-${field.key}`}
        >
          {field.label}
        </Display>
        {isPrivate && <EyeIcon color={labels.secondary} />}
      </View>
      {field.field_type === 'link' && value ? (
        <Display color={background.brand} textAlign="left" onPress={() => void openUrl(value)}>
          {text}
        </Display>
      ) : (
        <Display
          color={value ? labels.secondary : labels.quaternary}
          textAlign="left"
          selectable
          onSetActive={onSetActive}
        >
          {text}
        </Display>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 4 },
  text: { minWidth: 0 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
