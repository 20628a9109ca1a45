import { useNavigation } from '@react-navigation/native';
import { useStore } from 'jotai';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { CheckIcon } from '@/components/icons/CheckIcon';
import { LockIcon } from '@/components/icons/LockIcon';
import { ProgressBar } from '@/components/progress/ProgressBar';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { activeTabAtom } from '@/data/home/homeAtoms';
import type { CourseSummary } from '@/data/spaces/records';
import { useJoinSpace } from '@/data/spaces/useJoinSpace';
import { t } from '@/i18n/translate';

import { getLessonCount } from './getLessonCount';

type CourseStatusProps = { course: CourseSummary; onPress: () => void };

/** The last row of a course card: the member's progress, or the way in. */
export function CourseStatus({ course, onPress }: CourseStatusProps) {
  const { labels } = useTheme();
  if (course.joined) return <Progress course={course} />;
  if (course.is_private) {
    return (
      <Row>
        <View style={styles.note}>
          <LockIcon size={12} color={labels.secondary} />
          <Note accessibilityLabel="Private Course" testID="course-card-private">
            {t('course.privateSpace')}
          </Note>
        </View>
      </Row>
    );
  }
  return (
    <Row>
      <Pressable testID="course-card-join-course" onPress={onPress}>
        <Display type="footnote-medium" color={labels.tertiary}>
          {getLessonCount(course)}
        </Display>
      </Pressable>
      <JoinButton courseId={course.id} />
    </Row>
  );
}

function Progress({ course }: { course: CourseSummary }) {
  const { background, labels } = useTheme();
  const completed = Number(course.completed_lessons_count) || 0;
  const lessons = Number(course.lessons_count) || 0;
  if (completed === lessons) {
    return (
      <Row>
        <View style={styles.note}>
          <CheckIcon size={13} color={labels.secondary} />
          <Note accessibilityLabel="Course Completed" testID="course-card-lessons-completed">
            {t('course.completed')}
          </Note>
        </View>
      </Row>
    );
  }
  return (
    <Row>
      <Note accessibilityLabel="Course Lessons Count" testID="course-card-lessons-count">
        {t('course.XofYcomplete', { x: completed, y: lessons })}
      </Note>
      <View style={styles.bar}>
        <ProgressBar
          itemId={course.id}
          progress={completed > 0 ? (completed * 100) / lessons : 0}
          height={4}
          color={background.brand}
        />
      </View>
    </Row>
  );
}

function JoinButton({ courseId }: { courseId: number }) {
  const { background, labels } = useTheme();
  const navigation = useNavigation();
  const store = useStore();
  const { joinSpace, isLoading, isLoadingSearchSpaceRefetch } = useJoinSpace({
    spaceId: courseId,
    onSuccess() {
      // By now the member may be elsewhere, if only in another tab.
      const isInView = navigation.isFocused() && store.get(activeTabAtom).kind === 'courses';
      if (isInView) navigation.navigate('CourseScreen', { courseId });
    },
  });
  return (
    <RoundedButton
      title={t('course.joinCourse')}
      shouldCapitalizeTitle={false}
      isFullWidth={false}
      backgroundColor={background.secondary}
      labelColor={labels.primary}
      isLoading={isLoading || isLoadingSearchSpaceRefetch}
      accessibilityLabel="Join Course"
      testID="course-card-join-pressable"
      // What fails is taken back and said by the mutation.
      onPress={() => void joinSpace().catch(() => {})}
    />
  );
}

const Row = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

type NoteProps = { children: string; accessibilityLabel: string; testID: string };

function Note(props: NoteProps) {
  const { labels } = useTheme();
  return <Display type="footnote" color={labels.tertiary} {...props} />;
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginTop: 16,
  },
  note: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  bar: { flex: 1 },
});
