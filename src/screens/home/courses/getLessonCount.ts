import type { CourseSummary } from '@/data/spaces/records';
import { t } from '@/i18n/translate';
import { asText } from '@/utils/asText';

/** In the course's own word for a lesson, where it has one. */
export function getLessonCount({ lessons_count, lesson_label }: CourseSummary): string {
  const count = Number(lessons_count) || 0;
  const { singular, plural } = lesson_label ?? {};
  const label = asText((count > 1 && plural) || singular);
  return label
    ? `${count} ${label.toLowerCase()}`
    : t('course.XLessons', { x: count, label: t('course.lessons') });
}
