import { StyleSheet, TouchableHighlight, View } from 'react-native';

import { Badge } from '@/components/avatars/Badge';
import { ChevronRight } from '@/components/icons/ChevronRight';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { inWords } from '@/utils/inWords';

type ProfileContentRowProps = {
  label: string;
  accessibilityLabel?: string;
  count?: number;
  description?: string;
  disabled?: boolean;
  onPress?: () => void;
  shouldShowCount?: boolean;
};

/** Leads to a list, and says how much there is in it. */
export function ProfileContentRow({
  label,
  accessibilityLabel,
  count = 0,
  description,
  disabled = false,
  onPress,
  shouldShowCount = true,
}: ProfileContentRowProps) {
  const { background, labels, separators } = useTheme();
  return (
    <TouchableHighlight
      accessibilityLabel={
        accessibilityLabel ?? inWords(label, description, shouldShowCount && count)
      }
      accessibilityRole="button"
      disabled={disabled}
      onPress={() => onPress?.()}
      underlayColor={`${background.tertiary}50`}
      style={[styles.row, { borderBottomColor: separators.translucent }]}
    >
      <View style={[styles.line, disabled && styles.disabled]}>
        <View style={styles.texts}>
          <Display color={labels.primary} textAlign="left">
            {label}
          </Display>
          {description && (
            <View style={styles.description}>
              <Display type="footnote" color={labels.secondary} textAlign="left">
                {description}
              </Display>
            </View>
          )}
        </View>
        {shouldShowCount && <Badge badgeStyle="gray" quantity={count} hasToShowZero />}
        <View style={styles.chevron}>
          <ChevronRight color={labels.primary} />
        </View>
      </View>
    </TouchableHighlight>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', paddingVertical: 11, borderBottomWidth: 1 },
  line: { flexDirection: 'row', alignItems: 'center' },
  disabled: { opacity: 0.5 },
  texts: { flex: 1 },
  description: { marginVertical: 4 },
  chevron: { marginLeft: 8 },
});
