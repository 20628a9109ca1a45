import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { t } from '@/i18n/translate';
import { TipTapAttachmentsBar } from '@/richText/view/attachments/TipTapAttachmentsBar';

import { MessageText } from './MessageText';
import { SenderLine } from './SenderLine';
import { isBlank, isContinued, type ShownMessage } from './shownMessage';

type ChatCardBodyProps = {
  chatMessage: ShownMessage;
  allowReplyInThread: boolean;
  isSending: boolean;
  shouldGroupMessage: boolean;
};

export const ChatCardBody = memo(function ChatCardBody({
  chatMessage,
  allowReplyInThread,
  isSending,
  shouldGroupMessage,
}: ChatCardBodyProps) {
  const { labels } = useTheme();
  const { id, rich_text_body } = chatMessage;
  const attachments = rich_text_body?.attachments;
  return (
    <>
      {!isContinued(chatMessage, shouldGroupMessage) && (
        <SenderLine chatMessage={chatMessage} isThreadsChat={!allowReplyInThread} />
      )}
      {!isBlank(chatMessage) && <MessageText chatMessage={chatMessage} />}
      {Array.isArray(attachments) && attachments.length > 0 && (
        <View style={styles.attachments}>
          <TipTapAttachmentsBar attachments={attachments} />
        </View>
      )}
      {isSending && (
        <Display
          type="footnote-semibold"
          color={labels.quaternary}
          textAlign="left"
          testID={`chat-card-${id}-sending-text`}
        >
          {t('chatThread.sending')}
        </Display>
      )}
    </>
  );
});

const styles = StyleSheet.create({
  attachments: {
    // On a tablet one picture would fill the screen.
    maxWidth: 480,
    // Keeps the next message from looking like a caption.
    paddingBottom: 6,
  },
});
