import { StyleSheet, View } from 'react-native';

import { ChevronDown } from '@/components/icons/ChevronDown';
import { DropdownMenu, DropdownMenuItem } from '@/components/menus/DropdownMenu';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Headline } from '@/components/typography/Headline';

export type SelectOption = { key: string; value: string };

type SelectProps = {
  label?: string;
  data: SelectOption[];
  chosen: string;
  onChangeValue: (key: string) => void;
};

/** A choice of one among several. */
export function Select({ label, data, chosen, onChangeValue }: SelectProps) {
  const { border, labels } = useTheme();
  const value = data.find(({ key }) => key === chosen)?.value;

  return (
    <View style={styles.field}>
      {label && (
        <Display type="subhead-semibold" color={labels.primary} textAlign="left">
          {label}
        </Display>
      )}
      <DropdownMenu
        accessibilityLabel={[label, value].filter(Boolean).join(' ')}
        triggerStyle={[styles.box, { borderColor: border.primary }]}
        trigger={
          <>
            <View style={styles.value}>
              <Headline color={labels.primary} textAlign="left" selectable={false}>
                {value}
              </Headline>
            </View>
            <ChevronDown color={labels.primary} accessibilityLabel="Access Options" />
          </>
        }
      >
        {data.map((option) => (
          <DropdownMenuItem
            key={option.key}
            title={option.value}
            isChecked={option.key === chosen}
            onSelect={() => onChangeValue(option.key)}
          />
        ))}
      </DropdownMenu>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { width: '100%', gap: 8 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingHorizontal: 20,
    borderWidth: 1,
    borderRadius: 8,
  },
  value: { flex: 1 },
});
