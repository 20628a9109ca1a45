import { StyleSheet, View } from 'react-native';

import { PhotoProfile } from '@/components/avatars/PhotoProfile';
import { SkeletonRow, SkeletonShape } from '@/components/skeleton/Skeleton';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Title } from '@/components/typography/Title';
import type { ChatRoomParticipant } from '@/data/chat/records';
import { t } from '@/i18n/translate';
import { asText } from '@/utils/asText';

type Recipient = Pick<ChatRoomParticipant, 'id' | 'name' | 'avatar_url' | 'headline' | 'bio'>;

type InlineRecipientsProps = {
  recipientsCount: number;
  recipientsPreview: readonly Recipient[];
  isLoading?: boolean;
};

const getFirstName = ({ name }: Recipient) => asText(name).split(' ', 1)[0];

function getTitle(recipients: readonly Recipient[], count: number) {
  const names = count > 2 ? recipients.map(getFirstName).join(', ') : recipients[0]?.name;
  // The member is counted, too.
  const unnamed = count - recipients.length - 1;
  return count > 2 && unnamed > 0 ? `${names} + ${unnamed}` : names;
}

/** Opens a conversation: with whom it is. */
export function InlineRecipients({
  recipientsCount,
  recipientsPreview,
  isLoading = false,
}: InlineRecipientsProps) {
  const { labels } = useTheme();
  const [first] = recipientsPreview;
  if (!first) return null;
  if (isLoading) return <InlineRecipientsSkeleton />;
  const description = first.headline || first.bio?.kovalo_ios_fallback_text;
  return (
    <View style={styles.column}>
      <View style={styles.faces}>
        {recipientsPreview.map(({ id, name, avatar_url }, index) => (
          <View key={id} style={index > 0 && styles.overlapping}>
            <PhotoProfile
              name={name}
              source={{ uri: avatar_url ?? '' }}
              size="2xl"
              hasBorder={recipientsCount > 2}
            />
          </View>
        ))}
      </View>
      <Title type="tertiary" textAlign="left">
        {getTitle(recipientsPreview, recipientsCount)}
      </Title>
      {description ? (
        <Display type="subhead" color={labels.tertiary} textAlign="left" numberOfLines={2}>
          {description}
        </Display>
      ) : null}
      <Display type="subhead" color={labels.quaternary} textAlign="left">
        {t('chat.thisIsTheBeginning')}
      </Display>
    </View>
  );
}

export function InlineRecipientsSkeleton() {
  return (
    <View style={styles.column}>
      <SkeletonShape size={80} borderRadius={40} />
      <SkeletonRow width={200} />
      <SkeletonRow width={150} />
      <SkeletonRow width={250} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { paddingHorizontal: 20, paddingVertical: 16, gap: 8 },
  faces: { flexDirection: 'row' },
  overlapping: { marginLeft: -30 },
});
