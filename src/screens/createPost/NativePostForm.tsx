import { useHaptics } from '@/components/sheets/useHaptics';
import { useCreatePostApi } from '@/data/posts/creation';
import { POST_DRAFT_KEY } from '@/data/posts/PostDraftContext';
import { useCommunityContext } from '@/data/session/CommunityContext';
import { getSpaceScreenBySpace } from '@/data/spaces/getSpaceScreen';
import { getSpacesUserCanPostBasicPost } from '@/data/spaces/postingPermissions';
import { useGetSpacesApi } from '@/data/spaces/queries';
import type { Space } from '@/data/spaces/records';
import { useUploadAttachments } from '@/data/uploads/useUploadAttachments';
import type { AppNavigation } from '@/routes/routes';
import { leaveForPost } from '@/screens/shared/createPost/leaveForPost';
import { sayPostFailure } from '@/screens/shared/createPost/sayPostFailure';

import { CreatePostTemplate } from './CreatePostTemplate';
import { getPostMarkup } from './postMarkup';
import { useDraftedPost } from './useDraftedPost';

type NativePostFormProps = {
  navigation: Pick<AppNavigation, 'goBack' | 'isFocused' | 'addListener'>;
  /** Holds the post until the member chooses another. */
  routeSpace: Space | undefined;
};

/** Writes a post with the phone's own fields, and publishes it. */
export function NativePostForm({ navigation, routeSpace }: NativePostFormProps) {
  const haptics = useHaptics();
  const { currentCommunity } = useCommunityContext();
  const spaces = getSpacesUserCanPostBasicPost(useGetSpacesApi().spaces ?? []);
  const { post, change, save, publish } = useDraftedPost();
  const uploads = useUploadAttachments('attached', POST_DRAFT_KEY);
  const { createPost, isLoading } = useCreatePostApi();

  const space = spaces.find(({ id }) => String(id) === String(post.spaceId)) ?? routeSpace;

  const createFromDraft = async () => {
    if (!currentCommunity || !space) return;
    const { id: communityId } = currentCommunity;
    const sent = uploads.attachments;
    const created = await publish(() =>
      createPost({
        communityId,
        spaceId: space.id,
        postName: post.postName,
        postBody: getPostMarkup(post.postBody, uploads.sgidsToUpload),
      }),
    );
    sent.forEach(({ id }) => uploads.removeAttachment(id));
    haptics.success();
    leaveForPost(navigation, {
      communityId,
      postId: created.id,
      spaceId: space.id,
      spaceScreen: getSpaceScreenBySpace(space),
    });
  };

  return (
    <CreatePostTemplate
      post={post}
      onChange={change}
      onBlur={() => save()}
      space={space}
      spaces={spaces}
      onSelectSpace={({ id }) => save({ spaceId: String(id) })}
      uploads={uploads}
      isLoading={isLoading}
      onCancel={() => navigation.goBack()}
      onPost={() => void createFromDraft().catch(sayPostFailure)}
    />
  );
}
