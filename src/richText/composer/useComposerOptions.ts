import { type RefObject, useEffect, useEffectEvent } from 'react';
import { useWindowDimensions } from 'react-native';

import type { UploadAttachments } from '@/data/uploads/records';

import type { ComposerOption, EditorHandle } from './editorTypes';
import { useGifBrowser } from './gifs/GifBrowserProvider';

const NARROW_WINDOW = 360;

/** What can be put into a message besides text. */
export function useComposerOptions(
  editorRef: RefObject<EditorHandle | null>,
  { attachImage, attachFile, uploadGif }: UploadAttachments,
): ComposerOption[] {
  const { width } = useWindowDimensions();
  const { openGifBrowser, selectedGif, onClearSelectedGif } = useGifBrowser();

  const takeGif = useEffectEvent(() => {
    if (!selectedGif) return;
    uploadGif(selectedGif);
    onClearSelectedGif();
  });
  useEffect(() => takeGif(), [selectedGif]);

  const startSearch = (character: '#' | '@') => () => editorRef.current?.insertText(character);
  const openGifs = () => {
    openGifBrowser();
    editorRef.current?.blurContentEditor();
  };
  return [
    ...(width > NARROW_WINDOW
      ? ([
          { iconName: 'hashtag', onPress: startSearch('#') },
          { iconName: 'mention', onPress: startSearch('@') },
        ] as const)
      : []),
    { iconName: 'image', onPress: attachImage },
    { iconName: 'attach-outline', onPress: attachFile },
    { iconName: 'gif', onPress: openGifs },
  ];
}
