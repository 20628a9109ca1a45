import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { renderWithTheme } from '@/components/theme/renderWithTheme';
import type { ComposerAttachment } from '@/data/uploads/records';

import { RichTextInputToolbar } from './RichTextInputToolbar';

jest.mock('./LinkBottomSheet', () => ({ LinkBottomSheet: () => null }));
jest.mock('expo-audio', () => ({}));

type Props = ComponentProps<typeof RichTextInputToolbar>;

const noUploads: Props['uploads'] = {
  attachments: [],
  isUploading: false,
  removeAttachment: jest.fn(),
  retryUpload: jest.fn(),
};
const file: ComposerAttachment = {
  id: '1',
  type: 'file',
  uri: 'file:///plan.pdf',
  name: 'plan.pdf',
  isUploading: false,
  isUploaded: true,
};

const show = (props: Partial<Props>) =>
  renderWithTheme(
    <RichTextInputToolbar
      richTextRef={{ current: null }}
      activeFormats={[]}
      uploads={noUploads}
      options={[]}
      canAttach
      isAttachmentBarVisible
      showRichTextToolbar
      isRichTextComposerOpen={false}
      setIsRichTextComposerOpen={jest.fn()}
      isSubmitDisabled={false}
      onSubmit={jest.fn()}
      {...props}
    />,
  );

test.each<[string, boolean, Partial<Props['uploads']>, boolean]>([
  // The first letters may still be on their way from the editor.
  ['nothing', false, {}, true],
  ['text and a file on its way', true, { attachments: [file], isUploading: true }, false],
])('%s', (_name, hasText, uploads, canSend) => {
  show({ isSubmitDisabled: !hasText, uploads: { ...noUploads, ...uploads } });
  const button = screen.getByRole('button', { name: 'Send Comment' });
  if (canSend) expect(button).toBeEnabled();
  else expect(button).toBeDisabled();
});

test('two quick presses open one picker', () => {
  jest.useFakeTimers();
  const onPress = jest.fn();
  show({ options: [{ iconName: 'image', onPress }] });
  const option = screen.getByRole('button', { name: 'Attach image' });
  fireEvent.press(option);
  fireEvent.press(option);
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('button', { name: 'open-text-composer' })).toBeDisabled();
  act(() => jest.advanceTimersByTime(1000));
  fireEvent.press(option);
  expect(onPress).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});
