import type { CourseSummary } from '@/data/spaces/records';
import { t } from '@/i18n/translate';

import { getLessonCount } from './getLessonCount';

export const getProgress = (course: CourseSummary) => ({
  completed: Number(course.completed_lessons_count) || 0,
  lessons: Number(course.lessons_count) || 0,
});

/** The words of a course card's last row. */
export function getCourseStatus(course: CourseSummary): string {
  const { completed, lessons } = getProgress(course);
  if (course.joined && completed === lessons) return t('course.completed');
  if (course.joined) return t('course.XofYcomplete', { x: completed, y: lessons });
  return course.is_private ? t('course.privateSpace') : getLessonCount(course);
}
