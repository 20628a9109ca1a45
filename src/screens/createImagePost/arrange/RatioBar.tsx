import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { createIcon } from '@/components/icons/createIcon';
import { useTheme } from '@/components/theme/useTheme';

import { aspectRatios } from '../cropper/aspectRatios';

const buttons = [
  { ratio: aspectRatios[0], name: '1:1', Icon: createIcon('M4 4h12v12h-12z') },
  { ratio: aspectRatios[1], name: '4:5', Icon: createIcon('M5 3.75h10v12.5h-10z') },
  { ratio: aspectRatios[2], name: '16:9', Icon: createIcon('M2 5.5h16v9h-16z') },
];

type RatioBarProps = { selected: number; onSelect: (ratio: number) => void };

/** One ratio holds for all images of a post. */
export function RatioBar({ selected, onSelect }: RatioBarProps) {
  const { background, labels } = useTheme();
  return (
    <View style={styles.bar}>
      {buttons.map(({ ratio, name, Icon }) => {
        const isSelected = ratio === selected;
        return (
          <Pressable
            key={name}
            accessibilityLabel={name}
            accessibilityState={{ selected: isSelected }}
            aria-pressed={isSelected}
            hitSlop={6}
            backgroundColor={isSelected ? background.tertiary : background.primary}
            style={styles.button}
            onPress={() => onSelect(ratio)}
          >
            <Icon color={labels.primary} />
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'center', gap: 12, padding: 16 },
  button: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
  },
});
