import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { RoundedButton, RoundedButtonSizes } from '@/components/buttons/RoundedButton';
import { Container } from '@/components/containers/Container';
import type { SheetHandle } from '@/components/sheets/useModalHandle';
import { Title } from '@/components/typography/Title';
import { getLessonPosition, getLessons, isCompleted } from '@/data/courses/courseOrder';
import type { CourseSection } from '@/data/courses/records';
import type { Space } from '@/data/spaces/records';
import { t } from '@/i18n/translate';
import { CourseCounts } from '@/screens/shared/courseOutline/CourseCounts';
import { CourseSections, type LessonTarget } from '@/screens/shared/courseOutline/CourseSections';
import { inWords } from '@/utils/inWords';

import { CourseProgress } from './CourseProgress';
import { DripLessonBottomSheet } from './DripLessonBottomSheet';

type CourseTemplateProps = {
  sections: CourseSection[];
  course: Space;
  isMember: boolean;
  memberName: string;
  canJoin?: boolean;
  navigateToCourseLesson: (target: LessonTarget) => void;
};

export function CourseTemplate({
  sections,
  course,
  isMember,
  memberName,
  canJoin = true,
  navigateToCourseLesson,
}: CourseTemplateProps) {
  const dripSheet = useRef<SheetHandle>(null);
  const [drippedSection, setDrippedSection] = useState<CourseSection>();

  const lessons = getLessons(sections);
  const completedCount = lessons.filter(isCompleted).length;
  const firstOpenLesson = lessons.find((lesson) => !isCompleted(lesson));
  const isCourseCompleted = lessons.length > 0 && !firstOpenLesson;
  const getLessonIndex = (lessonId: number) => getLessonPosition(sections, lessonId);

  const openFirstOpenLesson = () => {
    if (!firstOpenLesson) return;
    const { id } = firstOpenLesson;
    navigateToCourseLesson({
      lessonId: id,
      lessonsIndex: getLessonIndex(id),
      lessonsLength: lessons.length,
    });
  };

  const startTitle = t(completedCount > 0 ? 'course.continueCourse' : 'course.startCourse');
  return (
    <Container justifyContent="flex-start" style={styles.page}>
      <Title
        textAlign="center"
        accessibilityLabel={isCourseCompleted ? 'Course Completed' : 'Welcome'}
      >
        {isCourseCompleted
          ? t('course.courseCompleted')
          : t('course.welcome', { name: memberName })}
      </Title>
      {isMember && !isCourseCompleted && (
        <RoundedButton
          title={startTitle}
          accessibilityLabel={inWords('Start Course', completedCount > 0 && startTitle)}
          size={RoundedButtonSizes.large}
          isFullWidth={false}
          isDisabled={!canJoin}
          onPress={openFirstOpenLesson}
          style={styles.start}
        />
      )}
      <Heading>{t('course.courseProgress')}</Heading>
      <CourseProgress
        course={course}
        completedCount={completedCount}
        lessonCount={lessons.length}
      />
      <Heading>{t('course.courseContent')}</Heading>
      <View style={styles.counts}>
        <CourseCounts
          sections={sections}
          sectionLabel={course.section_label}
          lessonLabel={course.lesson_label}
        />
      </View>
      <CourseSections
        sections={sections}
        getLessonIndex={getLessonIndex}
        navigateToCourseLesson={navigateToCourseLesson}
        numberOfLessons={lessons.length}
        onPressWhenDripped={(section) => {
          setDrippedSection(section);
          dripSheet.current?.present();
        }}
      />
      <DripLessonBottomSheet bottomSheetRef={dripSheet} section={drippedSection} />
    </Container>
  );
}

const Heading = ({ children }: { children: ReactNode }) => (
  <View style={styles.heading}>
    <Title type="tertiary" textAlign="left">
      {children}
    </Title>
  </View>
);

const styles = StyleSheet.create({
  page: { paddingTop: 32, paddingBottom: 32 },
  start: { marginTop: 20 },
  heading: { width: '100%', marginTop: 36, marginBottom: 12 },
  counts: { width: '100%', marginTop: -4, marginBottom: 16 },
});
