import type { WorldClient } from '../local-platform/control/client';
import type { ChatRoom } from '../src/data/chat/records';
import type { Comment } from '../src/data/comments/records';
import type { CourseSection } from '../src/data/courses/records';
import type { Post } from '../src/data/posts/records';
import type { Space } from '../src/data/spaces/records';
import type { RootRoutes, Target } from '../src/routes/routes';
import { ANA } from './app';

/** Without these answers no screen opens at all. */
export const SESSION = /\/(me|communities|communities\/\d+\/community_member)$/;

export const TABS = ['Search', 'Notifications', 'Messages', 'Home'];

type Records<T> = { records: T[] };

/** The main screens that open above the home feed. */
export async function findScreens(world: WorldClient): Promise<Target<RootRoutes>[]> {
  const read = <Answer>(path: string) => world.as<Answer>(ANA, 'GET', path);
  const spaces = await read<Space[]>('/v3/community/1/spaces');
  const find = (slug: string) => spaces.find((one) => one.slug === slug)!;
  const toSpace = (slug: string) => ({ spaceId: find(slug).id });
  const { spaceId: courseId } = toSpace('your-first-chair');
  const [section] = await read<CourseSection[]>(`/v3/community/1/courses/${courseId}/sections`);
  const post = await read<Post>('/v1/community/1/spaces/workbench/posts/steam-box-second-attempt');
  const comments = await read<Records<Comment>>(`/v1/community/1/posts/${post.id}/comments`);
  const rooms = await read<Records<ChatRoom>>('/v3/community/1/messages?page=1');
  const [chatRoom] = rooms.records;
  const ofPost = { postId: post.id, ...toSpace('workbench') };
  const likes = { firstThreeMembers: [], totalCount: 3 };
  const memberId = '10002';
  return [
    { screen: 'PostDetailsScreen', params: ofPost },
    { screen: 'SingleCommentScreen', params: { ...ofPost, commentId: comments.records[0]!.id } },
    {
      screen: 'LikedByScreen',
      params: { contentId: String(post.id), contentType: 'post', ...likes },
    },
    { screen: 'BasicSpaceScreen', params: toSpace('show-your-work') },
    { screen: 'SpaceDetails', params: { space: find('show-your-work') } },
    { screen: 'EventSpaceScreen', params: toSpace('loft-nights') },
    { screen: 'MembersSpaceScreen', params: toSpace('who-is-who') },
    { screen: 'ChatSpaceScreen', params: toSpace('coffee-corner') },
    { screen: 'CourseScreen', params: { courseId } },
    { screen: 'CourseLesson', params: { courseId, lessonId: section!.lessons[0]!.id } },
    { screen: 'MemberScreen', params: { memberId } },
    { screen: 'AccountPostListScreen', params: { memberId } },
    { screen: 'AccountCommentListScreen', params: { memberId } },
    { screen: 'AccountSpaceListScreen', params: { memberId } },
    { screen: 'ChatRoomScreen', params: { chatRoom } },
    { screen: 'ChatMembers', params: { chatRoomUuid: chatRoom!.uuid } },
    { screen: 'AllChatThreadScreen' },
    { screen: 'BookmarksScreen' },
  ];
}
