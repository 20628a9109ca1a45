import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FullPageSpinner } from '@/components/sheets/FullPageSpinner';
import { useCustomActionSheet } from '@/components/sheets/useCustomActionSheet';
import { useTheme } from '@/components/theme/useTheme';
import type { Arrangement } from '@/data/posts/written';
import type { CroppedPostImage } from '@/data/uploads/records';
import { type PickedMedia, pickImages } from '@/device/filePicker/filePicker';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';
import { PostForm } from '@/screens/createPost/PostForm';

import { ImageCropper } from '../cropper/ImageCropper';
import { addPicked, getPlacementKey, MOST_IMAGES } from '../images';
import { PostImageHeader } from '../PostImageHeader';
import { cutImages } from './cutImages';
import { RatioBar } from './RatioBar';
import { useNextLock } from './useNextLock';

type CreatePostImageManipulationTemplateProps = {
  arrangement: Arrangement;
  /** Without images the step before shows again. */
  onChange: (getChanges: (latest: Arrangement) => Partial<Arrangement>) => void;
  isEditing: boolean;
  isSending: boolean;
  onCancel: () => void;
  /** The images have been cut as they lie now. */
  isCut: boolean;
  /** Takes what had to be cut. */
  onNext: (cut?: CroppedPostImage[]) => void;
};

/** Arranges the images of a post, each in a frame of the one ratio. */
export function CreatePostImageManipulationTemplate({
  arrangement,
  onChange,
  isEditing,
  isSending,
  onCancel,
  isCut,
  onNext,
}: CreatePostImageManipulationTemplateProps) {
  const { images, ratio, placements } = arrangement;
  const { background } = useTheme();
  const { showActionSheet } = useCustomActionSheet();
  const { isLocked, lock } = useNextLock();
  const [selectedUri, setSelectedUri] = useState(images[0]?.uri);
  const [isCutting, setIsCutting] = useState(false);
  /** Phones copy pictures for a while: the post must not go on without them. */
  const [isPicking, setIsPicking] = useState(false);
  const selectedImage = images.find(({ uri }) => uri === selectedUri);
  const placementKey = getPlacementKey(ratio, selectedImage?.uri);

  const selectRatio = (chosen: number) => {
    lock();
    if (chosen !== ratio) onChange(() => ({ ratio: chosen }));
  };

  const addImages = async () => {
    if (isPicking) return;
    if (images.length >= MOST_IMAGES) {
      showToast('You can only upload 10 images per post');
      return;
    }
    setIsPicking(true);
    const picked = await pickImages(MOST_IMAGES - images.length).finally(() => setIsPicking(false));
    // One that was removed meanwhile must not come back.
    if (picked.length > 0) onChange((latest) => ({ images: addPicked(latest.images, picked) }));
  };

  const showOptions = () =>
    showActionSheet(
      { options: [t('imageUpload.remove'), t('imageUpload.cancel')], cancelButtonIndex: 1 },
      (index) => {
        if (index !== 0) return;
        const isLeft = ({ uri }: PickedMedia) => uri !== selectedUri;
        // Others may have arrived while the options were open.
        onChange((latest) => ({ images: latest.images.filter(isLeft) }));
        setSelectedUri(images.find(isLeft)?.uri);
      },
    );

  const handleNextButtonPress = () => {
    if (isCut) return onNext();
    setIsCutting(true);
    cutImages(arrangement)
      .then(onNext, (error: unknown) => {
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
        nextButtonDisabled={isLocked || isCutting || isPicking || isSending}
        nextButtonOnPress={handleNextButtonPress}
      />
      <PostForm isSending={isSending}>
        <RatioBar selected={ratio} onSelect={selectRatio} />
        <ImageCropper
          aspectRatio={ratio}
          images={images}
          selectedImage={selectedImage}
          placement={placements[placementKey]}
          onImageChange={(state) => {
            if (!selectedImage) return;
            lock();
            onChange((latest) => ({
              placements: { ...latest.placements, [placementKey]: state },
            }));
          }}
          onPressImage={({ uri }) => setSelectedUri(uri)}
          onPressAddNewImage={() => void addImages()}
          onPressOptions={showOptions}
          onReorderImages={(reordered) => onChange(() => ({ images: reordered }))}
        />
      </PostForm>
      <FullPageSpinner isOpen={isCutting} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, paddingBottom: 50 } });
