import { useNavigation } from '@react-navigation/native';
import { useStore } from 'jotai';
import { StyleSheet, View, type ViewProps } from 'react-native';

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

import { getCourseStatus, getProgress } from './getCourseStatus';

type CourseStatusProps = { course: CourseSummary; onPress: () => void };

/** The last row of a course card: the member's progress, or the way in. The card says its words. */
export function CourseStatus({ course, onPress }: CourseStatusProps) {
  const { labels } = useTheme();
  if (course.joined) return <Progress course={course} />;
  if (course.is_private) {
    return (
      <Row aria-hidden>
        <View style={styles.note}>
          <LockIcon size={12} color={labels.secondary} />
          <Note accessibilityLabel="Private Course" testID="course-card-private">
            {getCourseStatus(course)}
          </Note>
        </View>
      </Row>
    );
  }
  return (
    <Row>
      <View aria-hidden>
        <Pressable testID="course-card-join-course" tabIndex={-1} onPress={onPress}>
          <Display type="footnote-medium" color={labels.tertiary}>
            {getCourseStatus(course)}
          </Display>
        </Pressable>
      </View>
      <JoinButton courseId={course.id} />
    </Row>
  );
}

function Progress({ course }: { course: CourseSummary }) {
  const { background, labels } = useTheme();
  const { completed, lessons } = getProgress(course);
  if (completed === lessons) {
    return (
      <Row aria-hidden>
        <View style={styles.note}>
          <CheckIcon size={13} color={labels.secondary} />
          <Note accessibilityLabel="Course Completed" testID="course-card-lessons-completed">
            {getCourseStatus(course)}
          </Note>
        </View>
      </Row>
    );
  }
  return (
    <Row aria-hidden>
      <Note accessibilityLabel="Course Lessons Count" testID="course-card-lessons-count">
        {getCourseStatus(course)}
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
      // The member may have left meanwhile, if only for another home tab.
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

const Row = (props: Pick<ViewProps, 'aria-hidden' | 'children'>) => (
  <View {...props} style={styles.row} />
);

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
