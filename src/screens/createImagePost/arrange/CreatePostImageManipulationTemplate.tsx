import { type Dispatch, type SetStateAction, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FullPageSpinner } from '@/components/sheets/FullPageSpinner';
import { useCustomActionSheet } from '@/components/sheets/useCustomActionSheet';
import { useTheme } from '@/components/theme/useTheme';
import type { CroppedPostImage } from '@/data/uploads/records';
import { pickImages } from '@/device/filePicker/filePicker';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';

import { aspectRatios, findClosestAspectRatioIndex } from '../cropper/aspectRatios';
import { ImageCropper } from '../cropper/ImageCropper';
import { addPicked, MOST_IMAGES, type PostImageAsset } from '../images';
import { PostImageHeader } from '../PostImageHeader';
import { cutImages, type Placements } from './cutImages';
import { RatioBar } from './RatioBar';
import { useNextLock } from './useNextLock';

type CreatePostImageManipulationTemplateProps = {
  images: PostImageAsset[];
  /** Without images the step before shows again. */
  setImages: Dispatch<SetStateAction<PostImageAsset[]>>;
  isEditing: boolean;
  onCancel: () => void;
  goToPostImageCaption: (images: CroppedPostImage[]) => void;
};

/** Arranges the images of a post, each in a frame of the one ratio. */
export function CreatePostImageManipulationTemplate({
  images,
  setImages,
  isEditing,
  onCancel,
  goToPostImageCaption,
}: CreatePostImageManipulationTemplateProps) {
  const { background } = useTheme();
  const { showActionSheet } = useCustomActionSheet();
  const { isLocked, lock } = useNextLock();
  const [selectedUri, setSelectedUri] = useState(images[0]?.uri);
  const [ratio, setRatio] = useState(
    () => aspectRatios[images[0] ? findClosestAspectRatioIndex(images[0]) : 0] ?? aspectRatios[0],
  );
  const [placements, setPlacements] = useState<Placements>({});
  const [isCutting, setIsCutting] = useState(false);
  const selectedImage = images.find(({ uri }) => uri === selectedUri);

  const selectRatio = (chosen: typeof ratio) => {
    lock();
    if (chosen === ratio) return;
    setRatio(chosen);
    // They say how the images lay in a frame that is gone.
    setPlacements({});
  };

  const addImages = async () => {
    if (images.length >= MOST_IMAGES) {
      showToast('You can only upload 10 images per post');
      return;
    }
    const picked = await pickImages(MOST_IMAGES - images.length);
    // One that was removed meanwhile must not come back.
    if (picked.length > 0) setImages((current) => addPicked(current, picked));
  };

  const showOptions = () =>
    showActionSheet(
      { options: [t('imageUpload.remove'), t('imageUpload.cancel')], cancelButtonIndex: 1 },
      (index) => {
        if (index !== 0) return;
        const left = images.filter(({ uri }) => uri !== selectedUri);
        setImages(left);
        setSelectedUri(left[0]?.uri);
      },
    );

  const handleNextButtonPress = () => {
    setIsCutting(true);
    cutImages(images, placements, ratio)
      .then(goToPostImageCaption, (error: unknown) => {
        console.warn('The images could not be cut:', error);
        showToast('Error while cropping images, please try again.');
      })
      .finally(() => setIsCutting(false));
  };

  return (
    <View style={[styles.screen, { backgroundColor: background.primary }]}>
      <PostImageHeader
        title={t(isEditing ? 'createPost.editPost' : 'createPost.title')}
        onCancel={onCancel}
        nextButtonText={t('createPost.next')}
        nextButtonDisabled={isLocked || isCutting}
        nextButtonOnPress={handleNextButtonPress}
      />
      <RatioBar selected={ratio} onSelect={selectRatio} />
      <ImageCropper
        aspectRatio={ratio}
        images={images}
        selectedImage={selectedImage}
        placement={selectedImage && placements[selectedImage.uri]}
        onImageChange={(state) => {
          if (!selectedImage) return;
          lock();
          setPlacements((others) => ({ ...others, [selectedImage.uri]: state }));
        }}
        onPressImage={({ uri }) => setSelectedUri(uri)}
        onPressAddNewImage={() => void addImages()}
        onPressOptions={showOptions}
        onReorderImages={setImages}
      />
      <FullPageSpinner isOpen={isCutting} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, paddingBottom: 50 } });
