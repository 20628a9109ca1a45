import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { TextWrapper } from '@/components/typography/TextWrapper';

import { getEmojiBasedOnKey, getReactionName } from './knownReactions';
import { MessageReactionContainer } from './MessageReactionContainer';

type EmojiMessageReactionProps = {
  emoji: string;
  count: number;
  userHasReacted: boolean;
  onPress: () => void;
  onLongPress?: () => void;
  testID?: string;
};

export function EmojiMessageReaction({
  emoji,
  count,
  userHasReacted,
  onPress,
  onLongPress,
  testID,
}: EmojiMessageReactionProps) {
  const { messaging } = useTheme();
  const character = getEmojiBasedOnKey(emoji);
  if (!character) return null;

  const name = getReactionName(emoji);
  return (
    <MessageReactionContainer
      accessibilityLabel={`${name}, ${count}`}
      userHasReacted={userHasReacted}
      onPress={onPress}
      onLongPress={onLongPress}
      testID={testID}
    >
      <TextWrapper fontSize={14} accessibilityLabel={name}>
        {character}
      </TextWrapper>
      <Display
        type="caption-medium"
        color={userHasReacted ? messaging.blue : undefined}
        accessibilityLabel={`${name} Reaction Count`}
      >
        {count > 999 ? '999+' : count}
      </Display>
    </MessageReactionContainer>
  );
}
