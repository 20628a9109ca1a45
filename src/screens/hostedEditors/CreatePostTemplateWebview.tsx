import { useNavigation } from '@react-navigation/native';
import { useColorScheme } from 'react-native';

import apiClient from '@/api/query/apiClient';
import { HOME_KEY } from '@/data/home/keys';
import { POSTS_KEY } from '@/data/posts/keys';
import { useCommunityId } from '@/data/session/useCommunityId';
import { getSpaceScreenBySpace } from '@/data/spaces/getSpaceScreen';
import type { Space } from '@/data/spaces/records';
import { showNewPost } from '@/routes/showNewPost';
import type { PageMessage } from '@/screens/webPages/pageMessage';
import { callSite } from '@/screens/webPages/siteScript';

import { finishEditing } from './finishEditing';
import { PostEditorPage } from './PostEditorPage';

type CreatePostTemplateWebviewProps = {
  /** Where the post is to stand; the page asks for it when there is none. */
  space?: Space | null;
};

type SavedPost = { id?: number; space_id?: number };

/** The community's own editor for a new post. */
export function CreatePostTemplateWebview({ space }: CreatePostTemplateWebviewProps) {
  const navigation = useNavigation();
  const communityId = useCommunityId();
  const isDark = useColorScheme() === 'dark';

  const finish = (post: SavedPost) => {
    // The page lets its writer choose another space.
    const spaceId = Number(post.space_id || space?.id || 0);
    void finishEditing({
      navigation,
      refresh: Promise.all([
        apiClient.refetchQueries([POSTS_KEY, communityId, spaceId]),
        apiClient.refetchQueries([HOME_KEY, communityId]),
      ]),
      message: 'post.createPostSuccess',
      leave: () =>
        showNewPost({
          postId: Number(post.id ?? 0),
          spaceId,
          communityId,
          spaceScreen: space?.id === spaceId ? getSpaceScreenBySpace(space) : undefined,
        }),
    });
  };

  const receive = ({ type, post }: PageMessage) => {
    if (type !== 'CREATE_POST_COMPLETED' || !post) return false;
    finish(post);
    return true;
  };

  return (
    <PostEditorPage
      path="posts/new"
      query={{ space_id: space?.id }}
      calls={
        callSite('setAppearance', isDark) +
        callSite('tellOf', 'onSavePost', { type: 'CREATE_POST_COMPLETED' }, 'post')
      }
      onMessage={receive}
    />
  );
}
