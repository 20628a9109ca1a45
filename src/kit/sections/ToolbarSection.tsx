import { type ComponentProps, useState } from 'react';

import { Display } from '@/components/typography/Display';
import type { ActiveFormat, ComposerOption, EditorHandle } from '@/richText/composer/editorTypes';
import { RichTextInputToolbar } from '@/richText/composer/toolbar/RichTextInputToolbar';

import { Sample } from '../Sample';

const options = (['hashtag', 'mention', 'image', 'attach-outline', 'gif', 'mic'] as const).map(
  (iconName): ComposerOption => ({ iconName, onPress: () => console.log('Pressed', iconName) }),
);

export const Section = () => (
  <>
    <Sample name="Options; without text there is nothing to send">
      <Toolbar isSubmitDisabled />
    </Sample>
    <Sample name="Formats, and what was done with them">
      <Toolbar isFirstOpen />
    </Sample>
    <Sample name="Of a chat that takes text only">
      <Toolbar canAttach={false} showRichTextToolbar={false} />
    </Sample>
  </>
);

type ToolbarProps = Partial<ComponentProps<typeof RichTextInputToolbar>> & {
  isFirstOpen?: boolean;
};

function Toolbar({ isFirstOpen = false, ...props }: ToolbarProps) {
  const [isOpen, setIsOpen] = useState(isFirstOpen);
  const [activeFormats, setActiveFormats] = useState<ActiveFormat[]>([]);
  const [link, setLink] = useState('');
  const editor: Partial<EditorHandle> = {
    insertLink: (title, address) => setLink(`${title}: ${address}`),
    toggleFormat: (format) =>
      setActiveFormats(
        activeFormats.includes(format)
          ? activeFormats.filter((one) => one !== format)
          : [...activeFormats, format],
      ),
    focusContentEditor: () => {},
  };
  return (
    <>
      <RichTextInputToolbar
        richTextRef={{ current: editor as EditorHandle }}
        activeFormats={activeFormats}
        uploads={{
          attachments: [],
          isUploading: false,
          removeAttachment: () => {},
          retryUpload: () => {},
        }}
        options={options}
        canAttach
        isAttachmentBarVisible
        showRichTextToolbar
        isRichTextComposerOpen={isOpen}
        setIsRichTextComposerOpen={setIsOpen}
        isSubmitDisabled={false}
        onSubmit={() => console.log('Sent')}
        {...props}
      />
      {link ? <Display textAlign="left">{link}</Display> : null}
    </>
  );
}
