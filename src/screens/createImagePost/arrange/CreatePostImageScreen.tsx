import { useEffect, useEffectEvent } from 'react';

import { pickImages } from '@/device/filePicker/filePicker';
import type { ModalScreenProps } from '@/routes/routes';

import { MOST_IMAGES } from '../images';
import { useWordsOfLastRun } from '../keptWords';
import { arrangeImages, useUnfinishedPost } from '../unfinishedPost';
import { CreatePostImageManipulationTemplate } from './CreatePostImageManipulationTemplate';
import { CreatePostImageSelectionTemplate } from './CreatePostImageSelectionTemplate';

/** Picks and arranges the images of a new post, or of the post that is edited. */
export function CreatePostImageScreen({
  route,
  navigation,
}: ModalScreenProps<'CreatePostImageScreen'>) {
  const post = route.params?.post;
  const { arrangement, change, forgetPictures } = useUnfinishedPost(post);
  const onCancel = () => navigation.goBack();
  useWordsOfLastRun(!post, (words) => change(({ written = words }) => ({ written })));

  const leave = useEffectEvent(forgetPictures);
  // Not told when the whole stack goes, for another community.
  useEffect(() => navigation.addListener('beforeRemove', () => leave()), [navigation]);

  if (!arrangement) {
    const pick = async () => {
      const images = await pickImages(MOST_IMAGES);
      change(() => ({ arrangement: arrangeImages(images) }));
    };
    return <CreatePostImageSelectionTemplate pickImage={() => void pick()} onCancel={onCancel} />;
  }
  return (
    <CreatePostImageManipulationTemplate
      arrangement={arrangement}
      onChange={(getChanges) =>
        change((held) => {
          const latest = held.arrangement ?? { ...arrangement, images: [] };
          const changed = { ...latest, ...getChanges(latest) };
          return { arrangement: changed.images.length > 0 ? changed : undefined };
        })
      }
      isEditing={Boolean(post)}
      onCancel={onCancel}
      goToPostImageCaption={(prepared) =>
        navigation.navigate('CreatePostImageCaptionScreen', { images: prepared, post })
      }
    />
  );
}
