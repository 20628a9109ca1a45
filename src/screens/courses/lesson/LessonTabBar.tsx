import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';

import { TopTabBar } from '@/components/tabBars/TopTabBar';
import { useGetChatRoomMessages } from '@/data/chat/messageQueries';
import type { CourseLesson } from '@/data/courses/records';
import { useBlockedUsersContext } from '@/data/members/BlockedUsersContext';
import { t } from '@/i18n/translate';

import { lessonTabRoutes } from './getTabsData';

type LessonTabBarProps = MaterialTopTabBarProps & { lesson: CourseLesson; fileCount: number };

/** The tabs of a lesson, with how much there is to read in each. */
export function LessonTabBar({ lesson, fileCount, ...tabBar }: LessonTabBarProps) {
  return (
    <TopTabBar
      {...tabBar}
      badgeStyle="brand"
      tabNamesMap={{
        [lessonTabRoutes.lesson]: lesson.lesson_label?.singular || t('course.lesson.lesson'),
        [lessonTabRoutes.comments]: t('course.lesson.tabs.comments'),
        [lessonTabRoutes.files]: t('course.lesson.tabs.filesX', { x: fileCount }),
      }}
      tabCountMap={{
        [lessonTabRoutes.comments]: useCommentCount(lesson),
        [lessonTabRoutes.files]: fileCount,
      }}
    />
  );
}

/** Of the newest page: the platform doesn't count them all. The comments' tab keeps it current. */
function useCommentCount({ is_comments_enabled, chat_room_uuid }: CourseLesson) {
  const { isUserBlocked } = useBlockedUsersContext();
  const { data } = useGetChatRoomMessages({
    chatRoomUuid: chat_room_uuid ?? '',
    isEnabled: is_comments_enabled,
  });
  const newest = data?.pages[0]?.records ?? [];
  return newest.filter(({ sender }) => !isUserBlocked(sender?.community_member_id)).length;
}
