import { View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';

export function ProfileContentRowTitle({ label }: { label: string }) {
  const { labels } = useTheme();
  return (
    <View accessibilityRole="header" style={{ marginTop: 22 }}>
      <Display type="tagline-semibold" color={labels.tertiary} textAlign="left">
        {label.toUpperCase()}
      </Display>
    </View>
  );
}
