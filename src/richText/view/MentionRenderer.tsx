import { useNavigation } from '@react-navigation/native';

import { getUserIdFromPublicProfileUrl } from '@/components/avatars/getUserIdFromPublicProfileUrl';
import type { AppNavigation } from '@/routes/routes';

import { MentionText } from './MentionText';
import { type InlineTagProps, readAttribute } from './tagProps';

export function MentionRenderer({ tnode, style }: InlineTagProps<'mention'>) {
  const { name, url, isinmessaging, type = 'mention' } = tnode.attributes;
  const navigation = useNavigation<AppNavigation>();
  const memberId = readAttribute(getUserIdFromPublicProfileUrl(url));
  return (
    <MentionText
      isInMessaging={isinmessaging === 'true'}
      type={type}
      textAround={style}
      onPress={memberId ? () => navigation.push('MemberScreen', { memberId }) : undefined}
    >
      {name}
    </MentionText>
  );
}
