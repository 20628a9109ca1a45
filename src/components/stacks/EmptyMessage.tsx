import { Pressable, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';

import { Display } from '../typography/Display';
import { Title } from '../typography/Title';

type EmptyMessageProps = { title?: string; description?: string; onPressDescription?: () => void };

/** What a list shows when it has nothing to show. */
export function EmptyMessage({ title, description, onPressDescription }: EmptyMessageProps) {
  const { background, labels } = useTheme();
  return (
    <View>
      {title ? (
        <Title type="secondary" color={labels.primary}>
          {title}
        </Title>
      ) : null}
      <Pressable
        accessibilityRole={onPressDescription && 'button'}
        disabled={!onPressDescription}
        hitSlop={12}
        onPress={onPressDescription}
        style={{ marginTop: 8 }}
      >
        {description ? (
          <Display color={onPressDescription ? background.brand : labels.primary}>
            {description}
          </Display>
        ) : null}
      </Pressable>
    </View>
  );
}
