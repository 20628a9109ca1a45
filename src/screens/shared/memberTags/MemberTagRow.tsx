import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { CheckIcon } from '@/components/icons/CheckIcon';
import { SpaceEmoji } from '@/components/images/SpaceEmoji';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import type { CommunityMemberTag } from '@/data/session/records';

type MemberTagRowProps = {
  tag: CommunityMemberTag;
  isSelected: boolean;
  onPress: (tag: CommunityMemberTag) => void;
};

export function MemberTagRow({ tag, isSelected, onPress }: MemberTagRowProps) {
  const { labels } = useTheme();
  return (
    <Pressable
      accessibilityLabel={tag.name}
      accessibilityState={{ selected: isSelected }}
      aria-pressed={isSelected}
      onPress={() => onPress(tag)}
      style={styles.row}
    >
      <SpaceEmoji source={tag} />
      <View style={styles.name}>
        <Display textAlign="left" color={labels.primary}>
          {tag.name}
        </Display>
      </View>
      {isSelected && <CheckIcon color={labels.primary} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: 20,
    paddingVertical: 10,
  },
  name: { flex: 1 },
});
