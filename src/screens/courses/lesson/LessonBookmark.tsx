import { Pressable } from 'react-native';

import { BookmarkIcon } from '@/components/icons/BookmarkIcon';
import { useHaptics } from '@/components/sheets/useHaptics';
import { useTheme } from '@/components/theme/useTheme';
import { useCreateBookmark, useDeleteBookmarkApi } from '@/data/bookmarks/mutations';
import type { CourseLesson } from '@/data/courses/records';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';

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
  const place = { bookmarkType: 'lesson', courseId, lessonId } as const;
  const creation = useCreateBookmark(place);
  const deletion = useDeleteBookmarkApi(place);
  const bookmarkId = lesson?.bookmark_id;

  const toggle = () => {
    if (!lesson || creation.isLoading || deletion.isLoading) return;
    haptics.rigid();
    const request = bookmarkId
      ? deletion.deleteBookmark({ bookmarkId })
      : creation.createBookmark({ recordId: lesson.id });
    showToast(t(bookmarkId ? 'bookmarks.removeSuccess' : 'bookmarks.addedSuccess'));
    request.catch((error: Error) => showToast(error.message));
  };

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={bookmarkId ? 'Remove Bookmark' : 'Bookmark'}
      hitSlop={12}
      onPress={toggle}
      style={{ marginRight: 16 }}
    >
      <BookmarkIcon size={24} fill={bookmarkId ? labels.primary : 'none'} />
    </Pressable>
  );
}
