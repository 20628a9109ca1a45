import { Pressable } from 'react-native';

import { BookmarkIcon } from '@/components/icons/BookmarkIcon';
import { useHaptics } from '@/components/sheets/useHaptics';
import { useTheme } from '@/components/theme/useTheme';
import { useToggleBookmark } from '@/data/bookmarks/useToggleBookmark';
import type { CourseLesson } from '@/data/courses/records';

type LessonBookmarkProps = {
  courseId: number | string;
  lessonId: number | string;
  /** Absent while it loads; until then there is nothing to keep. */
  lesson?: CourseLesson;
};

/** In the header of a lesson: keeps it among the member's bookmarks, or no longer. */
export function LessonBookmark({ courseId, lessonId, lesson }: LessonBookmarkProps) {
  const { labels } = useTheme();
  const haptics = useHaptics();
  const { toggleBookmark, isLoading } = useToggleBookmark({
    bookmarkType: 'lesson',
    courseId,
    lessonId,
  });
  const bookmarkId = lesson?.bookmark_id;

  const toggle = () => {
    if (!lesson || isLoading) return;
    haptics.rigid();
    void toggleBookmark(lesson);
  };

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={bookmarkId ? 'Remove Bookmark' : 'Bookmark'}
      hitSlop={12}
      onPress={toggle}
    >
      <BookmarkIcon size={24} fill={bookmarkId ? labels.primary : 'none'} />
    </Pressable>
  );
}
