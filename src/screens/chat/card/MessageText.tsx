import { View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { t } from '@/i18n/translate';
import { MessageBody } from '@/richText/view/MessageBody';

import { isStored, type ShownMessage } from './shownMessage';

export function MessageText({ chatMessage }: { chatMessage: ShownMessage }) {
  const { labels } = useTheme();
  const { id, rich_text_body, sender } = chatMessage;
  const { body, edited_at } = isStored(chatMessage) ? chatMessage : {};
  return (
    <View accessibilityLabel={`Message Text Sent By ${sender?.name}`}>
      <MessageBody body={rich_text_body} text={body} />
      {edited_at && (
        <Display
          type="footnote"
          color={labels.quaternary}
          textAlign="left"
          accessibilityLabel="Message Edited"
          testID={`chat-card-${id}-edited-text`}
        >
          {`(${t('chat.edited')})`}
        </Display>
      )}
    </View>
  );
}
