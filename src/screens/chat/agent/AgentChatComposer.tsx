import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { AnimatedKeyboardAwareView } from '@/components/containers/AnimatedKeyboardAwareView';
import type { Submit } from '@/data/writing/outbox';
import type { FindSent } from '@/data/writing/sendOnce';
import { t } from '@/i18n/translate';
import type { EditorHandle } from '@/richText/composer/editorTypes';
import { RichTextFixedInput } from '@/richText/composer/RichTextFixedInput';

export type AgentChatComposerProps = {
  editor: RefObject<EditorHandle | null>;
  draftKey: string;
  agentName?: string;
  sendAgentChatMessage: Submit;
  findSent: FindSent;
  /** Of the newest message in the list. */
  newestId: number;
  sendTypingEvent: () => void;
  sendStopTypingEvent: () => void;
  /** Called before a new message stands in the list. */
  onSend: () => void;
};

/** Agents read text only. */
export const AgentChatComposer = ({
  editor,
  draftKey,
  agentName,
  sendAgentChatMessage,
  findSent,
  newestId,
  sendTypingEvent,
  sendStopTypingEvent,
  onSend,
}: AgentChatComposerProps) => (
  <AnimatedKeyboardAwareView>
    <RichTextFixedInput
      forwardRef={editor}
      onInputSubmit={(outgoing) => {
        onSend();
        return sendAgentChatMessage(outgoing);
      }}
      findSent={findSent}
      newestId={newestId}
      placeholder={t('chat.placeholder')}
      draftKey={draftKey}
      placeName={agentName && t('writtenFor.room', { name: agentName })}
      canAttach={false}
      canRecordAudio={false}
      showRichTextToolbar={false}
      shouldShowSpaceMention
      confirmModalText={t('chat.confirmModal')}
      sendTypingEvent={sendTypingEvent}
      sendStopTypingEvent={sendStopTypingEvent}
    />
    <View style={styles.spacer} />
  </AnimatedKeyboardAwareView>
);

const styles = StyleSheet.create({ spacer: { height: 12 } });
