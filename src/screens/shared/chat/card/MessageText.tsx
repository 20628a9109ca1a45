import { View } from 'react-native';

import { useCustomActionSheet } from '@/components/sheets/useCustomActionSheet';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { useOpenUrl } from '@/data/links/useOpenUrl';
import { t } from '@/i18n/translate';
import {
  renderDefaultMessageBody,
  renderTipTapBodyForMessages,
} from '@/richText/view/renderTipTapBody';

import { isStored, type ShownMessage } from './shownMessage';

export function MessageText({ chatMessage }: { chatMessage: ShownMessage }) {
  const theme = useTheme();
  const { showActionSheet } = useCustomActionSheet();
  const { openUrl } = useOpenUrl();

  const { id, rich_text_body, sender } = chatMessage;
  const { body, edited_at } = isStored(chatMessage) ? chatMessage : {};
  return (
    <View accessibilityLabel={`Message Text Sent By ${sender?.name}`}>
      {rich_text_body
        ? renderTipTapBodyForMessages(rich_text_body, theme, showActionSheet, openUrl)
        : renderDefaultMessageBody(body, theme, showActionSheet, openUrl)}
      {edited_at && (
        <Display
          type="footnote"
          color={theme.labels.quaternary}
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
