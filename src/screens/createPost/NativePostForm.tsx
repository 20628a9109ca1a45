import { useCreatePostApi } from '@/data/posts/creation';
import type { PostDetails } from '@/data/posts/written';
import { useCommunityId } from '@/data/session/useCommunityId';
import { getSpaceScreenBySpace } from '@/data/spaces/getSpaceScreen';
import { getSpacesUserCanPostBasicPost } from '@/data/spaces/postingPermissions';
import { useGetSpacesApi } from '@/data/spaces/queries';
import type { Space } from '@/data/spaces/records';
import { useUploadAttachments } from '@/data/uploads/useUploadAttachments';
import { getPostPlace } from '@/data/writing/places';
import { usePlaceInFront } from '@/data/writing/usePlaceInFront';
import { t } from '@/i18n/translate';
import type { AppNavigation } from '@/routes/routes';

import { CreatePostTemplate } from './CreatePostTemplate';
import { findPostSpace } from './findPostSpace';
import { getPostMarkup } from './postMarkup';
import { publishPost } from './publishPost';
import { useWrittenPost } from './useWrittenPost';

type NativePostFormProps = {
  navigation: Pick<AppNavigation, 'goBack' | 'isFocused' | 'addListener'>;
  /** Takes a post that is begun here, until the member chooses another. */
  routeSpace: Space | undefined;
};

/** Writes a post with the phone's own fields, and publishes it. */
export function NativePostForm({ navigation, routeSpace }: NativePostFormProps) {
  const communityId = useCommunityId();
  const place = getPostPlace(communityId);
  const { spaces: allSpaces } = useGetSpacesApi();
  const spaces = allSpaces && getSpacesUserCanPostBasicPost(allSpaces);
  const { createPost, findSent } = useCreatePostApi(getPostMarkup);
  const { written, isSending, change } = useWrittenPost(place, routeSpace, findSent);
  const uploads = useUploadAttachments('attached', place);
  const space = findPostSpace(spaces, written?.post.spaceId, routeSpace);
  usePlaceInFront(place, t('writtenFor.space', { name: space?.name ?? '' }));
  if (!written) return null;

  const changeDetails = (details: PostDetails) =>
    change(({ post }) => ({ post: { ...post, ...details } }));

  const publish = () => {
    if (!space) return;
    changeDetails({ spaceId: space.id });
    const target = { communityId, spaceId: space.id, spaceScreen: getSpaceScreenBySpace(space) };
    publishPost({ place, navigation, send: createPost, find: findSent, target });
  };

  return (
    <CreatePostTemplate
      title={written.post.title ?? ''}
      onChangeTitle={(title) => changeDetails({ title })}
      text={written.text}
      onChangeText={(text) => change(() => ({ text }))}
      space={space}
      spaces={spaces ?? []}
      onSelectSpace={({ id }) => changeDetails({ spaceId: id })}
      uploads={uploads}
      isSending={isSending}
      onCancel={() => navigation.goBack()}
      onPost={publish}
    />
  );
}
