import { useCommunityId } from '@/data/session/useCommunityId';
import { getSpaceScreenBySpace } from '@/data/spaces/getSpaceScreen';
import { getSpacesUserCanPostImagePost } from '@/data/spaces/postingPermissions';
import { useGetSpacesApi } from '@/data/spaces/queries';
import { useUploadAttachments } from '@/data/uploads/useUploadAttachments';
import { usePlaceInFront } from '@/data/writing/usePlaceInFront';
import { showAlert } from '@/device/alert/alert';
import { t } from '@/i18n/translate';
import type { ModalScreenProps } from '@/routes/routes';
import { findPostSpace } from '@/screens/createPost/findPostSpace';
import { publishPost } from '@/screens/createPost/publishPost';

import { useImagePost } from '../useImagePost';
import { CreatePostImageCaptionTemplate } from './CreatePostImageCaptionTemplate';

/** Takes the words for the images, then publishes both, or saves the post that is edited. */
export function CreatePostImageCaptionScreen({
  route,
  navigation,
}: ModalScreenProps<'CreatePostImageCaptionScreen'>) {
  const edited = route.params?.post;
  const communityId = useCommunityId();
  const { spaces: allSpaces } = useGetSpacesApi();
  const spaces = allSpaces && getSpacesUserCanPostImagePost(allSpaces);
  const { place, written, opener, isSending, find, ...form } = useImagePost(edited);
  const { retryUpload } = useUploadAttachments('signed', place);
  // An edited post stays where it is.
  const space = edited
    ? allSpaces?.find(({ id }) => id === edited.space.id)
    : findPostSpace(spaces, written?.post.spaceId, opener);
  usePlaceInFront(place, t('writtenFor.space', { name: space?.name ?? '' }));
  if (!written) return null;

  const { files, post } = written;

  const publish = () => {
    if (space?.require_topic_selection && !post.topics?.length) {
      showAlert(t('createPost.topicRequired'), t('createPost.topicRequiredDescription'));
      return;
    }
    const spaceId = edited ? edited.space.id : space?.id;
    if (!spaceId) return;
    form.changeDetails(() => ({ spaceId }));
    publishPost({
      place,
      navigation,
      send: form.saveImagePost,
      find,
      target: { communityId, spaceId, spaceScreen: space && getSpaceScreenBySpace(space) },
      success: edited && 'post.editPostSuccess',
    });
  };

  return (
    <CreatePostImageCaptionTemplate
      images={files}
      text={written.text}
      onChangeText={form.changeText}
      topics={post.topics ?? []}
      onChangeTopics={(topics) => form.changeDetails(() => ({ topics }))}
      space={space}
      spaces={spaces ?? []}
      // Another space has topics of its own.
      onSelectSpace={({ id }) =>
        id !== space?.id && form.changeDetails(() => ({ spaceId: id, topics: [] }))
      }
      isEditing={Boolean(edited)}
      isSending={isSending}
      onCancel={() => navigation.goBack()}
      onPressPreview={() =>
        navigation.navigate('ModalMediaGalleryScreen', {
          media: files.map(({ uri }) => ({ uri, type: 'image', thumbnail: '' })),
          index: 0,
          shouldShowDoneButton: false,
          shouldShowShareButton: false,
        })
      }
      onRetryUpload={retryUpload}
      onSubmitImagePost={publish}
    />
  );
}
