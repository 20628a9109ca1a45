import { View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { MessagingThemeContextProvider } from '@/components/theme/MessagingThemeContext';
import { spacing } from '@/components/theme/theme';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';

import { Sample } from '../Sample';

type ColorGroup = { [name: string]: string | ColorGroup };

/** Groups within a group give their name to their colours: "basic label". */
const listColors = (group: ColorGroup, path = ''): [string, string][] =>
  Object.entries(group).flatMap(([name, value]) =>
    typeof value === 'string' ? [[path + name, value]] : listColors(value, `${path}${name} `),
  );

export function Section() {
  const { spacing: _, ...colors } = useTheme();
  return (
    <>
      {Object.entries(colors).map(([group, tokens]) => (
        <Sample key={group} name={group} isRow>
          {listColors(tokens).map(([name, color]) => (
            <Swatch key={name} name={name} color={color} />
          ))}
        </Sample>
      ))}
      <Sample name="spacing" isRow>
        {Object.entries(spacing).map(([name, width]) => (
          <View key={name} style={{ gap: 4 }}>
            <View style={{ width, height: 16, backgroundColor: colors.background.brand }} />
            <Display type="caption-secondary">{`${name} ${width}`}</Display>
          </View>
        ))}
      </Sample>
      <Sample name="Within MessagingThemeContextProvider">
        <MessagingThemeContextProvider>
          <Button title="Send" />
        </MessagingThemeContextProvider>
      </Sample>
    </>
  );
}

export function Swatch({ name, color }: { name: string; color: string }) {
  const { border } = useTheme();
  return (
    <View style={{ width: 76, gap: 4, alignSelf: 'flex-start' }}>
      <View
        style={{
          height: 32,
          borderWidth: 1,
          borderColor: border.primary,
          borderRadius: 8,
          backgroundColor: color,
        }}
      />
      <Display type="caption-secondary">{name}</Display>
    </View>
  );
}
