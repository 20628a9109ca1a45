import { useHaptics } from '@/components/sheets/useHaptics';
import { useCreatePostImageApi, useEditPostImageApi } from '@/data/posts/imagePosts';
import { useCommunityId } from '@/data/session/useCommunityId';
import { useCurrentSpaceContext } from '@/data/spaces/CurrentSpaceContext';
import { getSpaceScreenBySpace } from '@/data/spaces/getSpaceScreen';
import {
  canPostOnImageSpace,
  getSpacesUserCanPostImagePost,
} from '@/data/spaces/postingPermissions';
import { useGetSpacesApi } from '@/data/spaces/queries';
import type { CroppedPostImage } from '@/data/uploads/records';
import { showAlert } from '@/device/alert/alert';
import { t } from '@/i18n/translate';
import type { ModalScreenProps } from '@/routes/routes';
import { leaveForPost } from '@/screens/shared/createPost/leaveForPost';
import { sayPostFailure } from '@/screens/shared/createPost/sayPostFailure';

import { useUnfinishedPost, type Written } from '../unfinishedPost';
import { CreatePostImageCaptionTemplate } from './CreatePostImageCaptionTemplate';
import { getCaption } from './getCaption';
import { useImageUploads } from './useImageUploads';

const NO_IMAGES: CroppedPostImage[] = [];

/** Takes the words for the images, then publishes both, or saves the post that is edited. */
export function CreatePostImageCaptionScreen({
  route,
  navigation,
}: ModalScreenProps<'CreatePostImageCaptionScreen'>) {
  const { images = NO_IMAGES, post } = route.params ?? {};
  const haptics = useHaptics();
  const communityId = useCommunityId();
  const { currentSpace } = useCurrentSpaceContext();
  const { spaces = [] } = useGetSpacesApi();
  const uploads = useImageUploads(images);
  const { createImagePost, isLoading: isCreating } = useCreatePostImageApi();
  const { editImagePost, isLoading: isSaving } = useEditPostImageApi();

  const unfinished = useUnfinishedPost(post);
  const written: Written = unfinished.written ?? {
    postBody: post ? getCaption(post) : '',
    topics: post?.topics ?? [],
  };
  const preselected =
    currentSpace?.space_type === 'image' && canPostOnImageSpace(currentSpace)
      ? currentSpace
      : undefined;
  // An edited post stays where it is.
  const space = post
    ? spaces.find(({ id }) => id === post.space?.id)
    : (written.space ?? preselected);

  const publish = async () => {
    if (space?.require_topic_selection && written.topics.length === 0) {
      showAlert(t('createPost.topicRequired'), t('createPost.topicRequiredDescription'));
      return;
    }
    const spaceId = post ? post.space.id : space?.id;
    if (!spaceId) return;
    const { postBody, topics } = written;
    const content = { spaceId, postBody, topics, attachments: uploads.attachments };
    const saved = await (post
      ? editImagePost({ ...content, postId: post.id })
      : createImagePost(content));
    haptics.success();
    leaveForPost(
      navigation,
      {
        communityId,
        postId: saved.id,
        spaceId,
        spaceScreen: space && getSpaceScreenBySpace(space),
      },
      post && 'post.editPostSuccess',
    );
    unfinished.forgetPublished();
  };

  return (
    <CreatePostImageCaptionTemplate
      images={images}
      uploads={uploads}
      written={written}
      onChange={(changes) => unfinished.change(() => ({ written: { ...written, ...changes } }))}
      space={space}
      spaces={getSpacesUserCanPostImagePost(spaces)}
      isEditing={Boolean(post)}
      isLoading={isCreating || isSaving}
      onCancel={() => navigation.goBack()}
      onPressPreview={() =>
        navigation.navigate('ModalMediaGalleryScreen', {
          media: images.map(({ uri }) => ({ uri, type: 'image', thumbnail: '' })),
          index: 0,
          shouldShowDoneButton: false,
          shouldShowShareButton: false,
        })
      }
      onSubmitImagePost={() => void publish().catch(sayPostFailure)}
    />
  );
}
