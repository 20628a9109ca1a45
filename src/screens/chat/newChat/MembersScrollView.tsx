import { ScrollView, StyleSheet } from 'react-native';

import { PhotoProfile } from '@/components/avatars/PhotoProfile';
import { Pressable } from '@/components/buttons/Pressable';
import { column } from '@/components/containers/column';
import { CloseIcon } from '@/components/icons/CloseIcon';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import type { MemberSummary } from '@/data/members/records';

type MembersScrollViewProps = {
  members: MemberSummary[];
  onMemberPress: (member: MemberSummary) => void;
};

/**
 * Whom the member has picked; a tap takes one out again. It has its room before anybody is picked:
 * the list would move under a finger that taps on, and the chat would be with somebody else.
 */
export function MembersScrollView({ members, onMemberPress }: MembersScrollViewProps) {
  const { background, labels } = useTheme();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.strip}
      contentContainerStyle={styles.chips}
    >
      {members.map((member) => (
        <Pressable
          key={member.community_member_id}
          accessibilityLabel={`Remove ${member.name}`}
          backgroundColor={background.tertiary}
          hitSlop={{ top: 6, bottom: 6 }}
          style={styles.chip}
          onPress={() => onMemberPress(member)}
        >
          <PhotoProfile name={member.name} source={{ uri: member.avatar_url ?? '' }} size="xs" />
          <Display type="caption-medium" color={labels.primary} numberOfLines={1}>
            {member.name}
          </Display>
          <CloseIcon size={8} stroke={labels.secondary} />
        </Pressable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { ...column, flexGrow: 0, minHeight: 32, marginVertical: -4 },
  chips: { gap: 8, paddingHorizontal: 20 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 32,
    maxWidth: 220,
    paddingHorizontal: 8,
    borderRadius: 6,
  },
});
