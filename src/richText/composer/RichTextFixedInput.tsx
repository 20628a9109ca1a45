import {
  type RefObject,
  startTransition,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeInRight } from 'react-native-reanimated';

import { RoundedButtonVariants } from '@/components/buttons/RoundedButton';
import { Spinner } from '@/components/buttons/Spinner';
import { ConfirmModal } from '@/components/sheets/ConfirmModal';
import { useHaptics } from '@/components/sheets/useHaptics';
import { useTheme } from '@/components/theme/useTheme';
import type { ComposerAttachment } from '@/data/uploads/records';
import { useUploadAttachments } from '@/data/uploads/useUploadAttachments';
import { t } from '@/i18n/translate';

import { checkIfTextContainsEveryoneOrAllMention } from './checkIfTextContainsEveryoneOrAllMention';
import { isBlank } from './chips/plainText';
import type { EditorHandle, EditorHtml } from './editorTypes';
import { RichTextInput } from './RichTextInput';
import {
  type FindSent,
  giveBack,
  keepSent,
  takeUnsent,
  type UnsentMessage,
} from './unsentMessages';
import { useComposerOptions } from './useComposerOptions';
import { useComposerText } from './useComposerText';
import { useTypingNotices } from './useTypingNotices';

type RichTextFixedInputProps = {
  /**
   * Takes a finished message: its text, the ids of its uploads and a way to forget the draft. When it
   * gives a promise that fails, the message comes back into the composer.
   */
  onInputSubmit: (
    content: { body: EditorHtml },
    uploadIds: string[],
    clearDraft: () => void,
  ) => unknown;
  forwardRef?: RefObject<EditorHandle | null>;
  placeholder?: string;
  /** Where the text is kept until it is sent. Without it there is no draft. */
  draftKey?: string;
  /** Looks for a text that may have arrived although the app ended while it was sent. */
  findSent?: FindSent;
  /** Asked before everyone is notified. */
  confirmModalText?: string;
  /** While it is false, what is attached stays aside and goes with none of the messages. */
  canAttach?: boolean;
  canRecordAudio?: boolean;
  showRichTextToolbar?: boolean;
  /** "signed" for requests that reference uploads by their `signed_id`. */
  attachmentKeyToUse?: string;
  shouldShowSpaceMention?: boolean;
  spaceId?: number;
  /** Shows a spinner in place of the editor. */
  isLoading?: boolean;
  setIsLoading?: (isLoading: boolean) => void;
  sendTypingEvent?: () => void;
  sendStopTypingEvent?: () => void;
  onFocus?: () => void;
  onBlur?: () => void;
  /** The member has taken back all that was written, and nothing is attached. */
  onEmptied?: () => void;
  setInputAttachments?: (attachments: ComposerAttachment[]) => void;
};

/** The bar at the bottom of a screen in which comments, replies and messages are written. */
export function RichTextFixedInput({
  onInputSubmit,
  forwardRef,
  draftKey,
  findSent,
  confirmModalText,
  canAttach = false,
  attachmentKeyToUse = 'attached',
  isLoading = false,
  setIsLoading,
  sendTypingEvent,
  sendStopTypingEvent,
  onEmptied,
  setInputAttachments,
  ...inputProps
}: RichTextFixedInputProps) {
  const { background, border } = useTheme();
  const haptics = useHaptics();
  const ownRef = useRef<EditorHandle>(null);
  const editor = forwardRef ?? ownRef;
  const text = useComposerText(editor, draftKey);
  const allUploads = useUploadAttachments(attachmentKeyToUse, draftKey);
  const uploads = canAttach ? allUploads : { ...allUploads, ...NOTHING_ATTACHED };
  const options = useComposerOptions(editor, uploads);
  const noticeTyping = useTypingNotices(sendTypingEvent, sendStopTypingEvent);
  /** Waits for the answer whether everyone shall be notified. */
  const [unconfirmed, setUnconfirmed] = useState<Message>();
  const [hasComeBack, setHasComeBack] = useState(false);

  const reportAttachments = useEffectEvent(() => setInputAttachments?.(uploads.attachments));
  useEffect(() => reportAttachments(), [uploads.attachments]);

  // The spinner replaces the editor. A new one is empty, but a message may have come back meanwhile.
  const showText = useEffectEvent(() => {
    if (text.body.current) text.show(text.body.current);
  });
  useEffect(() => {
    if (!isLoading) showText();
  }, [isLoading]);

  const putBack = (unsent: UnsentMessage) => {
    text.putBefore(unsent.body);
    uploads.putBack(unsent.attachments);
    setHasComeBack(true);
  };
  const take = useEffectEvent(putBack);
  const find = useEffectEvent<FindSent>(async (text) => findSent?.(text));
  useEffect(
    () =>
      draftKey
        ? takeUnsent(
            draftKey,
            (unsent) => take(unsent),
            (text) => find(text),
          )
        : undefined,
    [draftKey],
  );

  const clear = () => {
    text.show('');
    uploads.reset();
    setHasComeBack(false);
  };

  const handOver = ({ body, attachments, uploadIds }: Message) => {
    const clearDraft = () => {
      // Called late, it must not take what was written since.
      if (text.body.current === body) text.keep('');
    };
    const message = { body, attachments };
    const forget = draftKey ? keepSent(draftKey, message) : () => {};
    new Promise((resolve) => {
      resolve(onInputSubmit({ body }, uploadIds, clearDraft));
    })
      .catch(() => (draftKey ? giveBack(draftKey, message) : putBack(message)))
      .finally(forget);
  };

  const send = () => {
    const { attachments, sgidsToUpload: uploadIds } = uploads;
    if (isBlank(text.body.current) && attachments.length === 0) return;
    haptics.light();
    const message = { body: text.body.current, attachments, uploadIds };
    if (checkIfTextContainsEveryoneOrAllMention(message.body)) return setUnconfirmed(message);
    handOver(message);
    setIsLoading?.(true);
    // The sent message comes first on the screen, the empty composer's looks right behind it.
    startTransition(clear);
  };

  const confirm = () => {
    setUnconfirmed(undefined);
    clear();
    if (!unconfirmed) return;
    setIsLoading?.(true);
    handOver(unconfirmed);
  };

  return (
    <View
      style={[styles.bar, { borderColor: border.primary, backgroundColor: background.primary }]}
    >
      {isLoading ? (
        <Spinner />
      ) : (
        <Animated.View entering={FadeInRight.delay(200).duration(200)} style={styles.input}>
          <RichTextInput
            {...inputProps}
            canAttach={canAttach}
            forwardRef={editor}
            onChange={(html, isTyped) => {
              if (!isTyped) return text.keep(html);
              noticeTyping();
              text.type(html);
              if (!html && uploads.attachments.length === 0) onEmptied?.();
            }}
            onSubmit={send}
            isSubmitDisabled={text.isBlank}
            isReadyToSend={hasComeBack}
            uploads={uploads}
            options={options}
          />
        </Animated.View>
      )}
      <ConfirmModal
        isOpen={unconfirmed !== undefined}
        title=""
        content={confirmModalText}
        confirmButtonText={t('fixedInput.send')}
        cancelButtonText={t('modal.cancel')}
        confirmButtonVariant={RoundedButtonVariants.primary}
        onPressConfirm={confirm}
        // Whoever thinks better of it goes on writing.
        onPressCancel={() => setUnconfirmed(undefined)}
      />
    </View>
  );
}

const NOTHING_ATTACHED = {
  attachments: [],
  sgidsToUpload: [],
  isUploading: false,
  uploadingGifsCount: 0,
  reset() {},
};

type Message = { body: EditorHtml; attachments: ComposerAttachment[]; uploadIds: string[] };

const styles = StyleSheet.create({
  bar: { flexShrink: 1, minHeight: 54, borderTopWidth: 1, justifyContent: 'center' },
  input: { flexShrink: 1 },
});
