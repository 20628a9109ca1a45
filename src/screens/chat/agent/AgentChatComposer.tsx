import { StyleSheet, View } from 'react-native';

import { AnimatedKeyboardAwareView } from '@/components/containers/AnimatedKeyboardAwareView';
import { t } from '@/i18n/translate';
import { RichTextFixedInput } from '@/richText/composer/RichTextFixedInput';

export type AgentChatComposerProps = {
  draftKey?: string;
  /** Takes the composer's HTML. The text comes back when it fails. */
  sendAgentChatMessage: (message: { body: string }) => Promise<unknown>;
  sendTypingEvent: () => void;
  sendStopTypingEvent: () => void;
  /** Called before a new message stands in the list. */
  onSend: () => void;
};

/** Agents read text only. */
export const AgentChatComposer = ({
  draftKey,
  sendAgentChatMessage,
  sendTypingEvent,
  sendStopTypingEvent,
  onSend,
}: AgentChatComposerProps) => (
  <AnimatedKeyboardAwareView>
    <RichTextFixedInput
      onInputSubmit={({ body }) => {
        if (!body.trim()) return undefined;
        onSend();
        return sendAgentChatMessage({ body });
      }}
      placeholder={t('chat.placeholder')}
      draftKey={draftKey}
      canAttach={false}
      canRecordAudio={false}
      showRichTextToolbar={false}
      attachmentKeyToUse="signed"
      shouldShowSpaceMention
      confirmModalText={t('chat.confirmModal')}
      sendTypingEvent={sendTypingEvent}
      sendStopTypingEvent={sendStopTypingEvent}
    />
    <View style={styles.spacer} />
  </AnimatedKeyboardAwareView>
);

const styles = StyleSheet.create({ spacer: { height: 12 } });
