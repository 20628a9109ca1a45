import { useSetAtom } from 'jotai';
import { useEffect, useState } from 'react';

import { pickImages } from '@/device/filePicker/filePicker';
import type { ModalScreenProps } from '@/routes/routes';

import { writtenAtom } from '../caption/writtenAtom';
import { MOST_IMAGES, type PostImageAsset, transformPostImageToImagePickerAsset } from '../images';
import { CreatePostImageManipulationTemplate } from './CreatePostImageManipulationTemplate';
import { CreatePostImageSelectionTemplate } from './CreatePostImageSelectionTemplate';

/** Picks and arranges the images of a new post, or of the post that is edited. */
export function CreatePostImageScreen({
  route,
  navigation,
}: ModalScreenProps<'CreatePostImageScreen'>) {
  const post = route.params?.post;
  const [images, setImages] = useState<PostImageAsset[]>(
    () => post?.gallery?.images?.map(transformPostImageToImagePickerAsset) ?? [],
  );
  const onCancel = () => navigation.goBack();

  const setWritten = useSetAtom(writtenAtom);
  useEffect(() => () => setWritten(null), [setWritten]);

  if (images.length === 0) {
    return (
      <CreatePostImageSelectionTemplate
        pickImage={() => void pickImages(MOST_IMAGES).then(setImages)}
        onCancel={onCancel}
      />
    );
  }
  return (
    <CreatePostImageManipulationTemplate
      images={images}
      setImages={setImages}
      isEditing={Boolean(post)}
      onCancel={onCancel}
      goToPostImageCaption={(prepared) =>
        navigation.navigate('CreatePostImageCaptionScreen', { images: prepared, post })
      }
    />
  );
}
