import { StyleSheet, View } from 'react-native';

import {
  RoundedButton,
  RoundedButtonSizes,
  RoundedButtonVariants,
} from '@/components/buttons/RoundedButton';
import { getTextColor } from '@/components/buttons/roundedButtonColors';
import { LockIcon } from '@/components/icons/LockIcon';
import { useHaptics } from '@/components/sheets/useHaptics';
import { useTheme } from '@/components/theme/useTheme';
import { scale } from '@/components/typography/scale';
import { isCompleted } from '@/data/courses/courseOrder';
import type { NewLessonStatus } from '@/data/courses/mutations';
import type { CourseLesson } from '@/data/courses/records';
import { showAlert } from '@/device/alert/alert';
import { t } from '@/i18n/translate';

import { CompletedMark } from './CompletedMark';
import { useAskToReopen } from './useAskToReopen';

type CompleteLessonButtonProps = {
  lesson: CourseLesson;
  /** Until the video has been watched. */
  isLocked: boolean;
  isLoading: boolean;
  onPress: (status: NewLessonStatus) => void;
};

/** Completes a lesson, or opens a completed one again. */
export function CompleteLessonButton({
  lesson,
  isLocked,
  isLoading,
  onPress,
}: CompleteLessonButtonProps) {
  const { background } = useTheme();
  const haptics = useHaptics();
  const askToReopen = useAskToReopen(() => onPress('incomplete'));
  const shared = { size: RoundedButtonSizes.large, isLoading, isFullWidth: false };

  if (isCompleted(lesson)) {
    return (
      // What scrolls beneath must not show through its title.
      <View style={[styles.opaque, { backgroundColor: background.primary }]}>
        <RoundedButton
          {...shared}
          title={t('course.lesson.completed')}
          accessibilityLabel="Completed"
          variant={RoundedButtonVariants.translucent}
          iconRight={<CompletedMark />}
          onPress={askToReopen}
        />
      </View>
    );
  }

  const complete = () => {
    if (!isLocked) {
      onPress('completed');
      return;
    }
    haptics.error();
    showAlert(t('course.enforceLessonAlert.title'), t('course.enforceLessonAlert.description'));
  };
  const noun = lesson.lesson_label?.singular;
  return (
    <RoundedButton
      {...shared}
      title={
        noun
          ? t('course.lesson.completeLessonCustomLabel', { label: noun })
          : t('course.lesson.completeLesson')
      }
      accessibilityLabel="Complete Lesson"
      iconRight={isLocked ? <Padlock /> : undefined}
      onPress={complete}
    />
  );
}

/** In the colour of the button's title. */
function Padlock() {
  const theme = useTheme();
  const variant = RoundedButtonVariants.primary;
  return <LockIcon size={16} color={getTextColor({ theme, variant })} />;
}

const styles = StyleSheet.create({ opaque: { borderRadius: scale(25) } });
