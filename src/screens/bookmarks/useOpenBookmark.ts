import { useNavigation } from '@react-navigation/native';

import type { Bookmark, BookmarkedLesson, BookmarkedMessage } from '@/data/bookmarks/records';
import { useCommunityId } from '@/data/session/useCommunityId';
import { getListedSpace } from '@/data/spaces/getListedSpace';
import type { AppNavigation } from '@/routes/routes';

/** Gives what a tap on a bookmark does. */
export function useOpenBookmark() {
  const communityId = useCommunityId();
  const navigation = useNavigation<AppNavigation>();

  const openLesson = ({ id, space }: BookmarkedLesson) => {
    if (!space?.id) return;
    const courseId = Number(space.id);
    const course = getListedSpace(communityId, courseId);
    // A member who has left a private course sees how to join it again.
    if (course?.is_private && !course.is_member) {
      return navigation.navigate('CourseScreen', { courseId });
    }
    navigation.navigate('CourseLesson', { courseId, lessonId: Number(id) });
  };

  const openMessage = (id: number, message: BookmarkedMessage) => {
    const { chat_room_uuid, chat_room_name, parent_message_id, space, created_at } = message;
    if (parent_message_id) {
      navigation.push('ChatThreadScreen', {
        isMember: true,
        message: { id, parent_message_id, chat_room_uuid, created_at: created_at ?? undefined },
        roomName: chat_room_name ?? '',
      });
    } else if (space) {
      navigation.push('ChatSpaceScreen', { spaceId: space.id, scrollToMessageId: id });
    } else {
      navigation.push('ChatRoomScreen', {
        chatRoom: { uuid: chat_room_uuid, chat_room_name: chat_room_name ?? undefined },
        scrollToMessageId: id,
      });
    }
  };

  return function handleBookmarkPress(bookmark: Bookmark) {
    switch (bookmark.bookmark_type) {
      case 'lesson':
        return openLesson(bookmark.bookmark_record);
      case 'message':
        return openMessage(bookmark.record_id, bookmark.bookmark_record);
      case 'comment': {
        const { id, parent_comment_id, post_id, space_id } = bookmark.bookmark_record;
        return navigation.navigate('SingleCommentScreen', {
          commentId: parent_comment_id || id,
          postId: Number(post_id),
          spaceId: Number(space_id),
          replyIdToScroll: Number(id),
        });
      }
      default: {
        const { id, space } = bookmark.bookmark_record;
        if (space?.id) navigation.navigate('PostDetailsScreen', { postId: id, spaceId: space.id });
      }
    }
  };
}
