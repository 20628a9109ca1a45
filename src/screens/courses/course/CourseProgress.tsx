import { StyleSheet, View } from 'react-native';

import { ProgressBar } from '@/components/progress/ProgressBar';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import type { Space } from '@/data/spaces/records';
import { t } from '@/i18n/translate';
import { asText } from '@/utils/asText';

type CourseProgressProps = { course: Space; completedCount: number; lessonCount: number };

/** How far the member has come. */
export function CourseProgress({ course, completedCount, lessonCount }: CourseProgressProps) {
  const { border, labels } = useTheme();
  const percentage = lessonCount ? (completedCount / lessonCount) * 100 : 0;
  const counts = { x: completedCount, y: lessonCount };
  const noun = asText(course.lesson_label?.plural);
  return (
    <View style={[styles.box, { borderColor: border.primary }]}>
      <View style={styles.texts}>
        <Display
          type="subhead"
          textAlign="left"
          color={labels.secondary}
          accessibilityLabel="Completed Lessons"
          style={styles.completed}
        >
          {noun
            ? t('course.completedXofYLessonsCustomLabel', { ...counts, label: noun.toLowerCase() })
            : t('course.completedXofYLessons', counts)}
        </Display>
        <Display type="subhead-semibold" accessibilityLabel="Percentage Completed">
          {`${Math.round(percentage)}%`}
        </Display>
      </View>
      <ProgressBar itemId={course.id} progress={percentage} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', gap: 12, padding: 16, borderWidth: 1, borderRadius: 8 },
  texts: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  completed: { flex: 1 },
});
