import { useNavigation } from '@react-navigation/native';

import { useFollowPostMutation } from '@/data/posts/mutations';
import type { Post } from '@/data/posts/records';
import type { AppNavigation } from '@/routes/routes';

import { useAttendance } from './useAttendance';
import { useRowActions } from './useRowActions';

/** What a member can do to a post, from a feed as from its details. */
export function usePostActions({ post }: { post: Post }) {
  const navigation = useNavigation<AppNavigation>();
  const { followPost } = useFollowPostMutation();
  return {
    ...useAttendance(post),
    ...useRowActions(post),
    // The mutation takes a refused change back, and says so.
    onFollow: () => void followPost({ post }).catch(() => {}),
    onJoinLiveEventPress: (url: string) => navigation.navigate('LiveStreamWebViewScreen', { url }),
  };
}
