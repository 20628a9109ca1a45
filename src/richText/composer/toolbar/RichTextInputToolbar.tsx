import { type RefObject, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { keepFieldFocused } from '@/components/buttons/keepFieldFocused';
import { CloseIcon } from '@/components/icons/CloseIcon';
import { TextFormatIcon } from '@/components/icons/TextFormatIcon';
import type { SheetHandle } from '@/components/sheets/useModalHandle';
import { getUploadNotice } from '@/data/uploads/getUploadNotice';
import type { UploadAttachments } from '@/data/uploads/records';

import { AttachmentPreviews } from '../attachments/AttachmentPreviews';
import type { ActiveFormat, ComposerOption, EditorHandle } from '../editorTypes';
import { AttachmentButton } from './AttachmentButton';
import { FormattingRow } from './FormattingRow';
import { LinkBottomSheet } from './LinkBottomSheet';
import { OptionsRow } from './OptionsRow';
import { SendButton } from './SendButton';
import { usePressLock } from './usePressLock';

type RichTextInputToolbarProps = {
  /** The editor that the formatting row and the link sheet act on. */
  richTextRef: RefObject<EditorHandle | null>;
  /** What the text at its cursor is. */
  activeFormats: ActiveFormat[];
  uploads: Pick<
    UploadAttachments,
    'attachments' | 'isUploading' | 'removeAttachment' | 'retryUpload'
  >;
  options: ComposerOption[];
  /** Shows the options. */
  canAttach: boolean;
  /** Only the attachments show while a voice note is recorded. */
  isAttachmentBarVisible: boolean;
  /** Shows the button that opens the formatting row. */
  showRichTextToolbar: boolean;
  /** The formatting row is in place of the options. */
  isRichTextComposerOpen: boolean;
  setIsRichTextComposerOpen: (isOpen: boolean) => void;
  /** No text is known of. Attachments can be sent without one. */
  isSubmitDisabled: boolean;
  onSubmit: () => void;
};

/** What stands below the editor: the attachments, then the options or the formats, and "send". */
export function RichTextInputToolbar({
  richTextRef,
  activeFormats,
  uploads,
  options,
  canAttach,
  isAttachmentBarVisible,
  showRichTextToolbar,
  isRichTextComposerOpen,
  setIsRichTextComposerOpen,
  isSubmitDisabled,
  onSubmit,
}: RichTextInputToolbarProps) {
  const linkSheet = useRef<SheetHandle>(null);
  const { isLocked, lockAfter } = usePressLock();

  const insertLink = (title: string, address: string) => {
    richTextRef.current?.insertLink(title, address);
    linkSheet.current?.close();
  };
  const hasNothingToSend = isSubmitDisabled && uploads.attachments.length === 0;
  return (
    <>
      <AttachmentPreviews uploads={uploads} />
      {isAttachmentBarVisible && (
        <View {...keepFieldFocused} style={styles.row}>
          {showRichTextToolbar && (
            <AttachmentButton
              {...(isRichTextComposerOpen ? closeFormats : openFormats)}
              accessibilityLabel="open-text-composer"
              disabled={isLocked}
              hasPaddingLeft={false}
              onPress={() => setIsRichTextComposerOpen(!isRichTextComposerOpen)}
            />
          )}
          {isRichTextComposerOpen ? (
            <FormattingRow
              activeFormats={activeFormats}
              onPressFormat={(format) => richTextRef.current?.toggleFormat(format)}
              onPressLink={() => linkSheet.current?.present()}
            />
          ) : (
            canAttach && (
              <OptionsRow
                options={options}
                isLocked={isLocked}
                onPress={(option) => lockAfter(option.onPress)()}
              />
            )
          )}
          <SendButton
            disabledBy={uploads.isUploading && getUploadNotice(uploads.attachments)}
            isGrey={uploads.isUploading || hasNothingToSend}
            onPress={onSubmit}
          />
        </View>
      )}
      <LinkBottomSheet
        bottomSheetRef={linkSheet}
        handleSubmitInputLink={insertLink}
        onCancelPress={() => richTextRef.current?.focusContentEditor()}
      />
    </>
  );
}

const openFormats = { Icon: TextFormatIcon, size: 20, padding: 12 };
const closeFormats = { Icon: CloseIcon, size: 10, padding: 17 };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
});
