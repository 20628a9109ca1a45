import {
  type RefObject,
  useDeferredValue,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';

import { RoundedButtonVariants } from '@/components/buttons/RoundedButton';
import { Spinner } from '@/components/buttons/Spinner';
import { ConfirmModal } from '@/components/sheets/ConfirmModal';
import { shieldSpot } from '@/components/sheets/TapShield';
import { useHaptics } from '@/components/sheets/useHaptics';
import { useTheme } from '@/components/theme/useTheme';
import type { Outgoing } from '@/data/drafts/records';
import { endDoubts, type FindSent, sendDraft, takeBackLastRun } from '@/data/drafts/sending';
import { getDraft, useDraft } from '@/data/drafts/store';
import { useReopen } from '@/data/drafts/useReopen';
import { useSeen } from '@/data/drafts/useSeen';
import { isBlank } from '@/data/richText/editorText';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { useUploadAttachments } from '@/data/uploads/useUploadAttachments';
import { t } from '@/i18n/translate';

import { checkIfTextContainsEveryoneOrAllMention } from './checkIfTextContainsEveryoneOrAllMention';
import type { EditorHandle } from './editorTypes';
import { RichTextInput } from './RichTextInput';
import { useComposerOptions } from './useComposerOptions';
import { useDraftedText } from './useDraftedText';
import { useTypingNotices } from './useTypingNotices';
import { WaitingNotice } from './WaitingNotice';

type RichTextFixedInputProps = {
  /** The place whose draft is written here. */
  draftKey: string;
  /** Brings what was written to the platform. It comes back into the composer when that fails. */
  onInputSubmit: (outgoing: Outgoing) => Promise<{ id: number } | null | undefined>;
  /** Looks for what may have arrived although the app ended while it was sent. */
  findSent: FindSent;
  /** Of the newest record that the member sees here. */
  newestId?: number;
  forwardRef?: RefObject<EditorHandle | null>;
  placeholder?: string;
  /** Asked before everyone is notified. */
  confirmModalText?: string;
  canAttach?: boolean;
  canRecordAudio?: boolean;
  showRichTextToolbar?: boolean;
  shouldShowSpaceMention?: boolean;
  spaceId?: number;
  /** Shows a spinner in place of the editor. */
  isLoading?: boolean;
  sendTypingEvent?: () => void;
  sendStopTypingEvent?: () => void;
  onFocus?: () => void;
  onBlur?: () => void;
};

/** The bar at the bottom of a screen in which comments, replies and messages are written. */
export function RichTextFixedInput({
  draftKey,
  onInputSubmit,
  findSent,
  newestId,
  forwardRef,
  confirmModalText,
  canAttach = false,
  isLoading = false,
  sendTypingEvent,
  sendStopTypingEvent,
  ...inputProps
}: RichTextFixedInputProps) {
  const { background, border } = useTheme();
  const haptics = useHaptics();
  const ownRef = useRef<EditorHandle>(null);
  const editor = forwardRef ?? ownRef;
  const hasNoText = useDraft(draftKey, ({ text }) => isBlank(text));
  const isRead = hasNoText !== undefined;
  // Deferred, so that the sent message is drawn before the empty composer. The other way round
  // there is no delay: a new text can be sent at once.
  const wasBlank = useDeferredValue(hasNoText);
  const isSubmitDisabled = hasNoText !== false && wasBlank !== false;
  const isEditorThere = isRead && !isLoading;
  const write = useDraftedText(editor, draftKey, isEditorThere);
  const uploads = useUploadAttachments('signed', draftKey);
  const options = useComposerOptions(editor, uploads);
  const noticeTyping = useTypingNotices(sendTypingEvent, sendStopTypingEvent);
  // Kept here, as the editor goes while a comment is sent: the microphone would come to where "Send" was,
  // under a second tap.
  const [hasBeenUsed, setHasBeenUsed] = useState(false);
  const [isAskingForAll, setIsAskingForAll] = useState(false);

  useSeen(draftKey);
  useReopen(draftKey);
  // `findSent` looks for the member's own records, so the member must be known.
  const isMemberKnown = Boolean(useCommunityMemberContext().currentCommunityMember);
  const takeBack = useEffectEvent(async () => {
    await takeBackLastRun(draftKey, findSent);
    await endDoubts(draftKey, findSent);
  });
  useEffect(() => {
    if (isRead && isMemberKnown) void takeBack();
    // A new record may be what is in doubt here.
  }, [draftKey, isRead, isMemberKnown, newestId]);

  const send = () => {
    setIsAskingForAll(false);
    void sendDraft(draftKey, onInputSubmit, { shownId: newestId });
  };
  const submit = () => {
    const { text = '', files = [] } = getDraft(draftKey) ?? {};
    if (isBlank(text) && files.length === 0) return;
    haptics.light();
    if (checkIfTextContainsEveryoneOrAllMention(text)) setIsAskingForAll(true);
    else send();
  };

  return (
    <View
      style={[styles.bar, { borderColor: border.primary, backgroundColor: background.primary }]}
    >
      <WaitingNotice place={draftKey} />
      {isLoading && <Spinner />}
      {isEditorThere && (
        <View style={styles.input}>
          <RichTextInput
            {...inputProps}
            canAttach={canAttach}
            forwardRef={editor}
            getText={() => getDraft(draftKey)?.text ?? ''}
            onChange={(html, isTyped) => {
              write(html, isTyped);
              if (isTyped) noticeTyping();
            }}
            onSubmit={submit}
            isSubmitDisabled={isSubmitDisabled}
            hasBeenUsed={hasBeenUsed}
            onUse={() => setHasBeenUsed(true)}
            uploads={uploads}
            options={options}
          />
        </View>
      )}
      <ConfirmModal
        isOpen={isAskingForAll}
        title=""
        content={confirmModalText}
        confirmButtonText={t('fixedInput.send')}
        cancelButtonText={t('modal.cancel')}
        confirmButtonVariant={RoundedButtonVariants.primary}
        onPressConfirm={() => {
          shieldSpot();
          send();
        }}
        // Cancelled: the text stays in the editor.
        onPressCancel={() => setIsAskingForAll(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexShrink: 1, minHeight: 54, borderTopWidth: 1, justifyContent: 'center' },
  input: { flexShrink: 1 },
});
