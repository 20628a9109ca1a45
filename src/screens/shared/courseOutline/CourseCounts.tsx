import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { getLessons } from '@/data/courses/courseOrder';
import type { CourseSection } from '@/data/courses/records';
import type { SpaceNoun } from '@/data/spaces/records';
import { t } from '@/i18n/translate';

type CourseCountsProps = {
  sections: CourseSection[];
  sectionLabel?: SpaceNoun | null;
  lessonLabel?: SpaceNoun | null;
};

/** "3 Sections • 8 Lessons", in the course's own words where it has some. */
export function CourseCounts({ sections, sectionLabel, lessonLabel }: CourseCountsProps) {
  const { labels } = useTheme();
  const countedSections = t('course.XSections', {
    x: sections.length,
    label: sectionLabel?.plural || t('course.sections'),
  });
  const countedLessons = t('course.XLessons', {
    x: getLessons(sections).length,
    label: lessonLabel?.plural || t('course.lessons'),
  });
  return (
    <Display textAlign="left" color={labels.secondary}>
      {`${countedSections} • ${countedLessons}`}
    </Display>
  );
}
