import { View } from 'react-native';

import { asList } from '@/api/query/asList';
import { Rows } from '@/components/lists/Rows';
import type { CourseSection, LessonProgress } from '@/data/courses/records';
import { formatSecondsToHoursMinutes } from '@/i18n/dates';

import { CourseSectionItem } from './CourseSectionItem';
import { Section } from './Section';

export type LessonTarget = {
  lessonId: number;
  /** From 0, among all lessons of the course. */
  lessonsIndex: number;
  lessonsLength: number;
  lessonStatus?: LessonProgress['status'];
};

type CourseSectionsProps = {
  sections: CourseSection[];
  navigateToCourseLesson: (target: LessonTarget) => void;
  numberOfLessons: number;
  onPressWhenDripped: (section: CourseSection) => void;
  getLessonIndex?: (lessonId: number) => number;
};

/** The sections of a course with their lessons, as one bordered block. */
export const CourseSections = ({
  sections,
  navigateToCourseLesson,
  numberOfLessons,
  onPressWhenDripped,
  getLessonIndex,
}: CourseSectionsProps) => (
  <View style={{ width: '100%' }}>
    <Rows
      data={sections}
      renderItem={(section, index) => (
        <Section
          title={section.name}
          drippedAt={section.dripped_at}
          isFirstSection={index === 0}
          isLastSection={index === sections.length - 1}
          onPressWhenDripped={() => onPressWhenDripped(section)}
          items={
            <Rows
              data={asList(section.lessons)}
              renderItem={({ id, name, progress, featured_media_duration: seconds }) => (
                <CourseSectionItem
                  title={name}
                  accessibilityLabel={name}
                  duration={seconds ? formatSecondsToHoursMinutes(seconds) : undefined}
                  isChecked={progress?.status === 'completed'}
                  isLocked={progress?.status === 'locked'}
                  onPress={() =>
                    navigateToCourseLesson({
                      lessonId: id,
                      lessonsIndex: getLessonIndex?.(id) ?? 0,
                      lessonsLength: numberOfLessons,
                      lessonStatus: progress?.status,
                    })
                  }
                />
              )}
            />
          }
        />
      )}
    />
  </View>
);
