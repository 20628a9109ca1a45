import { useLayoutEffect } from 'react';
import { Text } from 'react-native';

import { useGetChatMessageReactions } from '@/data/chat/participants';
import { t } from '@/i18n/translate';
import type { ScreenProps } from '@/routes/routes';
import { ReactionListTemplate } from '@/screens/members/list/ReactionListTemplate';
import { CountTitle, CountTitleSkeleton } from '@/screens/shared/header/CountTitle';

import { getEmojiBasedOnKey, getReactionName } from '../card/knownReactions';

/** Who reacted to a message with one emoji. */
export function ChatMessageReactionsScreen({
  navigation,
  route,
}: ScreenProps<'ChatMessageReactionsScreen'>) {
  const { emoji = '', messageId } = route.params;
  const { messageReactions, totalReactions, isLoading, ...query } = useGetChatMessageReactions({
    emoji,
    messageId,
  });

  const { hasFailed } = query;
  useLayoutEffect(() => {
    const title = !hasFailed && (
      <CountTitle count={t('messageReactions.reactions', { count: totalReactions })}>
        <Text accessibilityLabel={getReactionName(emoji)} style={{ fontSize: 14 }}>
          {getEmojiBasedOnKey(emoji)}
        </Text>
      </CountTitle>
    );
    navigation.setOptions({ headerTitle: () => (isLoading ? <CountTitleSkeleton /> : title) });
  }, [navigation, emoji, totalReactions, isLoading, hasFailed]);

  return <ReactionListTemplate query={query} memberList={messageReactions} isLoading={isLoading} />;
}
