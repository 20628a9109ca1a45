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
import { column } from '@/components/containers/column';
import { ConfirmModal } from '@/components/sheets/ConfirmModal';
import { useHaptics } from '@/components/sheets/useHaptics';
import { useTheme } from '@/components/theme/useTheme';
import { isBlank } from '@/data/richText/editorText';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { useUploadAttachments } from '@/data/uploads/useUploadAttachments';
import { lookForUnsent, sendDraft, type Submit } from '@/data/writing/outbox';
import type { Written } from '@/data/writing/records';
import type { FindSent } from '@/data/writing/sendOnce';
import { getDraft, useDraft } from '@/data/writing/store';
import { usePlaceInFront } from '@/data/writing/usePlaceInFront';
import { getShown, NOTHING } from '@/data/writing/written';
import { t } from '@/i18n/translate';

import { checkIfTextContainsEveryoneOrAllMention } from './checkIfTextContainsEveryoneOrAllMention';
import type { EditorHandle } from './editorTypes';
import { RichTextInput } from './RichTextInput';
import { TargetNotice } from './TargetNotice';
import { UnsentStrip } from './UnsentStrip';
import { useComposerOptions } from './useComposerOptions';
import { useDraftedText } from './useDraftedText';
import { useTypingNotices } from './useTypingNotices';

/**
 * After an edit the draft behind it shows again, and a second tap would publish it half-written.
 * Whoever has typed since means it.
 */
const RESTING_MS = 1000;

/** On a bad line nobody can tell at first what has arrived. */
const LOOK_AGAIN_MS = 15_000;

type RichTextFixedInputProps = {
  /** The place whose draft is written here. */
  draftKey: string;
  /** Where it waits when it isn't sent, if others shall see it there, too. */
  outboxKey?: string;
  /** For whom or where it is, such as "To Ana". */
  placeName?: string;
  /** Whom it answers when nothing else is said. */
  answers?: Written['answers'];
  /** Brings what was written to the platform. It waits above the field when that fails. */
  onInputSubmit: Submit;
  /** Looks for what may have arrived although nobody has answered. */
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
  outboxKey = draftKey,
  placeName,
  answers,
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
  const hasNoText = useDraft(draftKey, (draft) => isBlank(getShown(draft).text));
  const isEditing = useDraft(draftKey, ({ edit }) => Boolean(edit));
  const isRead = hasNoText !== undefined;
  // Deferred, so that the sent message is drawn before the empty composer. The other way round
  // there is no delay: a new text can be sent at once.
  const wasBlank = useDeferredValue(hasNoText);
  const isSubmitDisabled = hasNoText !== false && wasBlank !== false;
  const isEditorThere = isRead && !isLoading;
  const write = useDraftedText(editor, draftKey, isEditorThere);
  usePlaceInFront(outboxKey, placeName, answers?.commentId);
  const uploads = useUploadAttachments('signed', draftKey);
  const options = useComposerOptions(editor, uploads);
  const noticeTyping = useTypingNotices(sendTypingEvent, sendStopTypingEvent);
  // Kept here, as the editor goes while a comment is sent: the microphone would come to where "Send" was,
  // under a second tap.
  const [hasBeenUsed, setHasBeenUsed] = useState(false);
  const [isAskingForAll, setIsAskingForAll] = useState(false);

  // `findSent` looks for the member's own records, so the member must be known.
  const isMemberKnown = Boolean(useCommunityMemberContext().currentCommunityMember);
  const look = useEffectEvent(() => void lookForUnsent(outboxKey, findSent));
  useEffect(() => {
    if (!isMemberKnown) return undefined;
    look();
    const timer = setInterval(() => look(), LOOK_AGAIN_MS);
    return () => clearInterval(timer);
    // A new record may be what nobody has answered.
  }, [outboxKey, isMemberKnown, newestId]);

  const editedAt = useRef(-RESTING_MS);
  const send = () => {
    setIsAskingForAll(false);
    void sendDraft(draftKey, onInputSubmit, { outboxPlace: outboxKey, answers });
  };
  const submit = () => {
    const draft = getDraft(draftKey);
    if (!draft?.edit && performance.now() - editedAt.current < RESTING_MS) return;
    const { text, files } = draft ? getShown(draft) : NOTHING;
    if (isBlank(text) && files.length === 0) return;
    if (draft?.edit) editedAt.current = performance.now();
    haptics.light();
    if (checkIfTextContainsEveryoneOrAllMention(text)) setIsAskingForAll(true);
    else send();
  };

  return (
    <View
      style={[styles.bar, { borderColor: border.primary, backgroundColor: background.primary }]}
    >
      <UnsentStrip
        place={draftKey}
        outboxPlace={outboxKey}
        answers={answers}
        submit={onInputSubmit}
        find={findSent}
        editor={editor}
      />
      <TargetNotice place={draftKey} editor={editor} />
      {isLoading && <Spinner />}
      {isEditorThere && (
        <View style={styles.input}>
          <RichTextInput
            {...inputProps}
            canAttach={canAttach && !isEditing}
            forwardRef={editor}
            getText={() => {
              const draft = getDraft(draftKey);
              return draft ? getShown(draft).text : '';
            }}
            onChange={(html, isTyped) => {
              write(html, isTyped);
              if (!isTyped) return;
              editedAt.current = -RESTING_MS;
              noticeTyping();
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
        onPressConfirm={send}
        // Cancelled: the text stays in the editor.
        onPressCancel={() => setIsAskingForAll(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexShrink: 1, minHeight: 54, borderTopWidth: 1, justifyContent: 'center' },
  input: { ...column, flexShrink: 1 },
});
