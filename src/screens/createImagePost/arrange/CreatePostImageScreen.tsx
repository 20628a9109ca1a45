import { useEffect, useEffectEvent } from 'react';

import { useAskFirst } from '@/components/sheets/useAskFirst';
import { attachFiles } from '@/data/uploads/draftFiles';
import type { CroppedPostImage } from '@/data/uploads/records';
import { changeDraft, EMPTY } from '@/data/writing/store';
import { isEmpty } from '@/data/writing/written';
import { pickImages } from '@/device/filePicker/filePicker';
import { t } from '@/i18n/translate';
import type { ModalScreenProps } from '@/routes/routes';
import { whenInFront } from '@/routes/whenInFront';

import { addPicked, arrangeImages, MOST_IMAGES } from '../images';
import { useImagePost } from '../useImagePost';
import { CreatePostImageManipulationTemplate } from './CreatePostImageManipulationTemplate';
import { CreatePostImageSelectionTemplate } from './CreatePostImageSelectionTemplate';
import { readPost } from './readPost';
import { useLostPictures } from './useLostPictures';

/** Picks and arranges the images of a new post, or of the post that is edited. */
export function CreatePostImageScreen({
  route,
  navigation,
}: ModalScreenProps<'CreatePostImageScreen'>) {
  const post = route.params?.post;
  const { place, written, isSending, changeArrangement, discard } = useImagePost(post);
  const askFirst = useAskFirst();
  // An edit begins with what is stored, whatever was thought of before.
  const begin = useEffectEvent(() => {
    if (post) changeDraft(place, (held) => (isSending ? held : { ...EMPTY, ...readPost(post) }));
  });
  useEffect(() => begin(), []);
  const isChecked = useLostPictures(isSending ? undefined : written, (lost) =>
    changeArrangement(({ arrangement }) => {
      const images = arrangement?.images.filter(({ uri }) => lost.every((one) => one.uri !== uri));
      return arrangement && images?.length ? { ...arrangement, images } : undefined;
    }),
  );
  if (!written || !(isChecked || isSending)) return null;

  const leave = () => whenInFront(navigation, () => navigation.goBack());
  const cancel = () => {
    if (isSending || isEmpty(written)) return leave();
    askFirst({ title: t('createPost.discardQuestion'), action: t('modal.discard') }, () => {
      discard();
      leave();
    });
  };
  const { arrangement } = written.post;
  if (!arrangement) {
    const pick = async () => {
      const picked = await pickImages(MOST_IMAGES);
      if (picked.length === 0) return;
      // Pictures take a while to be copied: others may have been picked meanwhile.
      changeArrangement(({ arrangement: held }) =>
        held
          ? { ...held, images: addPicked(held.images, picked).slice(0, MOST_IMAGES) }
          : arrangeImages(picked),
      );
    };
    return <CreatePostImageSelectionTemplate pickImage={() => void pick()} onCancel={cancel} />;
  }

  const attach = (cut: CroppedPostImage[]) => {
    changeArrangement((latest) => latest.arrangement);
    attachFiles(
      place,
      cut.map((image, order) => ({ ...image, order, type: 'image' })),
    );
  };
  return (
    <CreatePostImageManipulationTemplate
      arrangement={arrangement}
      onChange={(getChanges) =>
        changeArrangement((latest) => {
          const held = latest.arrangement ?? { ...arrangement, images: [] };
          const changed = { ...held, ...getChanges(held) };
          return changed.images.length > 0 ? changed : undefined;
        })
      }
      isEditing={Boolean(post)}
      isSending={isSending}
      onCancel={cancel}
      isCut={written.files.length > 0 && !written.files.some(({ hasFailed }) => hasFailed)}
      onNext={(cut) => {
        if (cut) attach(cut);
        whenInFront(navigation, () =>
          navigation.navigate('CreatePostImageCaptionScreen', { post }),
        );
      }}
    />
  );
}
