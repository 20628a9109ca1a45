import type { RefObject } from 'react';

import type { UploadAttachments } from '@/data/uploads/records';

import type { ActiveFormat, ComposerOption, EditorHandle } from '../editorTypes';

export type ToolbarUploads = Pick<
  UploadAttachments,
  'attachments' | 'uploadingGifsCount' | 'isUploading' | 'removeAttachment' | 'retryUpload'
>;

export type RichTextInputToolbarProps = {
  /** The editor that the formatting row and the link sheet act on. */
  richTextRef: RefObject<EditorHandle | null>;
  /** What the text at its cursor is. */
  activeFormats: ActiveFormat[];
  uploads: ToolbarUploads;
  options: ComposerOption[];
  /** Shows the options. */
  canAttach?: boolean;
  /** Only the attachments show while a voice note is recorded. */
  isAttachmentBarVisible?: boolean;
  /** Shows the button that opens the formatting row. */
  showRichTextToolbar?: boolean;
  /** The formatting row is in place of the options. */
  isRichTextComposerOpen?: boolean;
  setIsRichTextComposerOpen?: (isOpen: boolean) => void;
  /** There is no text. Attachments can be sent without one. */
  isSubmitDisabled: boolean;
  onSubmit: () => void;
};
