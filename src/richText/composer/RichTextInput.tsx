import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { MicIcon } from '@/components/icons/MicIcon';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import type { UploadAttachments } from '@/data/uploads/records';
import { t } from '@/i18n/translate';

import { EditorArea } from './editor/EditorArea';
import { TriggerSuggestions } from './editor/TriggerSuggestions';
import { useEditorHandle } from './editor/useEditorHandle';
import { useEditorText } from './editor/useEditorText';
import { usePageCommands } from './editor/usePageCommands';
import type { PageMessage } from './editorPage/messages';
import type { ActiveFormat, ComposerOption, EditorHandle, EditorHtml } from './editorTypes';
import { AttachmentButton } from './toolbar/AttachmentButton';
import { RichTextInputToolbar } from './toolbar/RichTextInputToolbar';
import { RichTextInputToolbarWrapper } from './toolbar/RichTextInputToolbarWrapper';
import { openVoiceNote } from './voiceNote/openVoiceNote';
import { VoiceNoteBar } from './voiceNote/VoiceNoteBar';

export type RichTextInputProps = {
  forwardRef: RefObject<EditorHandle | null>;
  placeholder?: string;
  /** What is written here. The editor's page may end before it has shown or told that. */
  getText: () => EditorHtml;
  /** Also hears of what the app itself puts in. */
  onChange: (html: EditorHtml, isTyped: boolean) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  onSubmit: () => void;
  /** There is no text. */
  isSubmitDisabled: boolean;
  /** The member has written here: the tools stay. */
  hasBeenUsed: boolean;
  onUse: () => void;
  uploads: UploadAttachments;
  options: ComposerOption[];
  /** Shows the options and the microphone. */
  canAttach?: boolean;
  canRecordAudio?: boolean;
  showRichTextToolbar?: boolean;
  /** The members found behind "@" include everyone in the chat. */
  shouldShowSpaceMention?: boolean;
  spaceId?: number;
};

/** The editor with what belongs to it: suggestions above, tools and the voice recorder below. */
export function RichTextInput({
  forwardRef,
  placeholder,
  getText,
  onChange,
  onFocus,
  onBlur,
  onSubmit,
  isSubmitDisabled,
  hasBeenUsed,
  onUse,
  uploads,
  options,
  canAttach = false,
  canRecordAudio = true,
  showRichTextToolbar = true,
  shouldShowSpaceMention = false,
  spaceId,
}: RichTextInputProps) {
  const { currentCommunityMember } = useCommunityMemberContext();
  const [blockHeight, setBlockHeight] = useState(0);
  const [isFormatting, setIsFormatting] = useState(false);
  const [activeFormats, setActiveFormats] = useState<ActiveFormat[]>([]);
  const [isRecorderOpen, setIsRecording] = useState(false);
  const isRecording = isRecorderOpen && canAttach;

  // Who comes back to send what is written finds "Send" where it was, and no microphone there.
  const isToolbarShown = hasBeenUsed || !isSubmitDisabled || uploads.attachments.length > 0;

  const page = usePageCommands();
  const text = useEditorText({ page, onChange, closeFormatting: () => setIsFormatting(false) });
  useEditorHandle(forwardRef, page, text);

  const isScreenFocused = useIsFocused();
  const dismissKeyboard = useEffectEvent(() => {
    Keyboard.dismiss();
    // A page that hasn't started would hear of it only after the member's first tap.
    if (page.isRunning()) page.run('blur');
  });
  useEffect(() => {
    if (isScreenFocused) dismissKeyboard();
  }, [isScreenFocused]);

  const handleMessage = (message: PageMessage) => {
    switch (message.type) {
      case 'content':
        return text.handleContent(message);
      case 'input':
        return text.handleInput(message);
      case 'formats':
        return setActiveFormats(message.active);
      case 'textSelected':
        return setIsFormatting(true);
      case 'textDeselected':
        return setIsFormatting(false);
      case 'focus':
        onUse();
        return onFocus?.();
      case 'blur':
        return onBlur?.();
    }
  };

  const isSubmitting = useRef(false);
  const submit = async () => {
    if (isSubmitting.current) return;
    isSubmitting.current = true;
    // The last letters may still be on their way from the page, and would be wiped out with the rest.
    await page.settle();
    isSubmitting.current = false;
    onUse();
    onSubmit();
  };

  const canSendVoice =
    canRecordAudio && currentCommunityMember?.features?.voice_messages_enabled === true;
  const record = () => openVoiceNote(() => setIsRecording(true));

  return (
    <>
      <TriggerSuggestions
        trigger={text.trigger}
        bottom={blockHeight}
        spaceId={spaceId}
        shouldShowSpaceMention={shouldShowSpaceMention}
        onSelectMention={text.onSelectMention}
        onSelectEntity={text.onSelectEntity}
      />
      <View
        onLayout={({ nativeEvent }) => setBlockHeight(nativeEvent.layout.height)}
        style={styles.block}
      >
        <EditorArea
          page={page}
          placeholder={placeholder}
          isBlank={isSubmitDisabled}
          onMessage={handleMessage}
          restoreText={() => text.restore(getText())}
        >
          {canSendVoice && canAttach && !isToolbarShown && !isRecording && (
            <View style={styles.microphone}>
              <AttachmentButton
                Icon={MicIcon}
                accessibilityLabel={t('controls.recordAudio')}
                padding={12}
                onPress={record}
              />
            </View>
          )}
        </EditorArea>
        {(isToolbarShown || isRecording) && (
          <RichTextInputToolbarWrapper>
            {isToolbarShown && (
              <RichTextInputToolbar
                richTextRef={forwardRef}
                activeFormats={activeFormats}
                uploads={uploads}
                options={
                  canSendVoice ? [...options, { iconName: 'mic', onPress: record }] : options
                }
                canAttach={canAttach}
                isAttachmentBarVisible={!isRecording}
                showRichTextToolbar={showRichTextToolbar}
                isRichTextComposerOpen={isFormatting}
                setIsRichTextComposerOpen={setIsFormatting}
                isSubmitDisabled={isSubmitDisabled}
                onSubmit={() => void submit()}
              />
            )}
            {isRecording && (
              <View style={styles.recorder}>
                <VoiceNoteBar
                  onClose={() => setIsRecording(false)}
                  onSubmit={(uri, duration) => {
                    setIsRecording(false);
                    onUse();
                    uploads.attachVoiceNote(uri, duration);
                  }}
                />
              </View>
            )}
          </RichTextInputToolbarWrapper>
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  block: { flexShrink: 1 },
  recorder: { paddingBottom: 8 },
  microphone: { height: 52, justifyContent: 'center' },
});
