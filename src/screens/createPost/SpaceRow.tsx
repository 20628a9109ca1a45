import { StyleSheet, View } from 'react-native';

import { Button, ButtonVariants } from '@/components/buttons/Button';
import { Pressable } from '@/components/buttons/Pressable';
import { ChevronRight } from '@/components/icons/ChevronRight';
import { SpaceEmoji } from '@/components/images/SpaceEmoji';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import type { Space } from '@/data/spaces/records';
import { t } from '@/i18n/translate';
import { inWords } from '@/utils/inWords';

type SpaceRowProps = { space: Space | undefined; onPress: () => void };

/** Where a new post goes; opens the picker. */
export function SpaceRow({ space, onPress }: SpaceRowProps) {
  const { labels } = useTheme();
  return (
    <View style={styles.row}>
      <Button
        title={t('createPost.space')}
        variant={ButtonVariants.plain}
        hasFlexibleWidth
        noPadding
        onPress={onPress}
      />
      <Pressable
        accessibilityLabel={inWords('Select Space', space?.name)}
        onPress={onPress}
        style={styles.choice}
      >
        {space && <SpaceEmoji source={space} />}
        <Display
          numberOfLines={1}
          color={space ? labels.secondary : labels.tertiary}
          accessibilityLabel={space && `${space.name} Selected Space`}
          style={styles.name}
        >
          {space ? space.name : t('createPost.selectSpace')}
        </Display>
        <ChevronRight size={20} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingVertical: 12,
    paddingHorizontal: 20,
  },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    flexShrink: 1,
    maxWidth: 230,
  },
  name: { flexShrink: 1 },
});
