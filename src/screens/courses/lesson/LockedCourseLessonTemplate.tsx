import { StyleSheet, View } from 'react-native';

import { LockIcon } from '@/components/icons/LockIcon';
import { useTheme } from '@/components/theme/useTheme';
import { Label, LabelTypes } from '@/components/typography/Label';
import { Title } from '@/components/typography/Title';
import { getDrippedDateInfo } from '@/data/courses/getDrippedDateInfo';
import type { CourseLesson } from '@/data/courses/records';
import { t } from '@/i18n/translate';

/** Why a lesson does not open yet. */
export function LockedCourseLessonTemplate({ lesson }: { lesson: CourseLesson }) {
  const { background, labels } = useTheme();
  const reason = getReason(lesson);
  return (
    <View style={[styles.page, { backgroundColor: background.primary }]}>
      <LockIcon size={36} color={labels.tertiary} />
      <Title type="secondary" textAlign="center">
        {lesson.name}
      </Title>
      {reason && (
        <Label type={LabelTypes.Md} textAlign="center" color={labels.secondary}>
          {reason}
        </Label>
      )}
    </View>
  );
}

function getReason({ needs_to_complete_previous_lesson, lesson_label, dripped_at }: CourseLesson) {
  if (needs_to_complete_previous_lesson) {
    if (!lesson_label?.plural) return t('course.enforcedUnlock');
    return t('course.enforcedUnlockWithCustomLabel', {
      labelSingular: (lesson_label.singular ?? '').toLowerCase(),
      labelPlural: lesson_label.plural.toLowerCase(),
    });
  }
  const { formattedDrippedAt } = getDrippedDateInfo(dripped_at, t('course.openingInSentence'));
  return formattedDrippedAt && `${t('course.availableAt')} ${formattedDrippedAt}.`;
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 32,
  },
});
