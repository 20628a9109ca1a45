import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { asList } from '@/api/query/asList';
import {
  RoundedButton,
  RoundedButtonSizes,
  RoundedButtonVariants,
} from '@/components/buttons/RoundedButton';
import { ProgressBar } from '@/components/progress/ProgressBar';
import { useTheme } from '@/components/theme/useTheme';
import { BarTexts } from '@/components/typography/textGrowth';
import { isCompleted } from '@/data/courses/courseOrder';
import { t, type TextKey } from '@/i18n/translate';

import { CompletedMark } from '../lesson/CompletedMark';
import { useAskToReopen } from '../lesson/useAskToReopen';
import type { CourseQuizTemplateProps } from './CourseQuizTemplate';

/** The ways into the quiz of a lesson, and the end of the lesson. */
export function QuizButtons({
  lesson,
  quizAttempt,
  answeredQuestions = 0,
  isQuizInProgress,
  isHandingIn,
  handleLessonProgress,
  onPressStartQuiz,
  onPressStartOver,
}: CourseQuizTemplateProps) {
  const { background } = useTheme();
  const questionCount = asList(lesson.quiz?.questions).length;
  const canComplete = !lesson.quiz?.enforce_passing_grade || quizAttempt?.result === 'passed';

  return (
    <>
      {isQuizInProgress && (
        <ProgressBar
          itemId={lesson.id}
          height={4}
          color={background.button || background.brand}
          progress={(answeredQuestions / questionCount) * 100}
          progressText={`${answeredQuestions} / ${questionCount}`}
        />
      )}
      <View style={styles.buttons}>
        {isQuizInProgress ? (
          // Half a narrow screen has no room for the largest words.
          <BarTexts>
            <QuizButton
              title="course.quiz.startOver"
              isSecondary
              isDisabled={isHandingIn}
              onPress={onPressStartOver}
            />
            <QuizButton
              title="course.quiz.continueQuiz"
              isLoading={isHandingIn}
              onPress={onPressStartQuiz}
            />
          </BarTexts>
        ) : (
          <QuizButton
            title={
              lesson.latest_quiz_attempt_id ? 'course.quiz.retakeQuiz' : 'course.quiz.startQuiz'
            }
            isLoading={isHandingIn}
            onPress={onPressStartQuiz}
          />
        )}
      </View>
      {canComplete && <CompleteButton lesson={lesson} onPress={handleLessonProgress} />}
    </>
  );
}

type QuizButtonProps = Pick<ComponentProps<typeof RoundedButton>, 'isDisabled' | 'isLoading'> & {
  title: TextKey;
  isSecondary?: boolean;
  onPress: () => void;
};

const QuizButton = ({ title, isSecondary = false, onPress, ...state }: QuizButtonProps) => (
  <RoundedButton
    {...state}
    title={t(title)}
    accessibilityLabel={t(title)}
    size={RoundedButtonSizes.large}
    variant={isSecondary ? RoundedButtonVariants.secondary : RoundedButtonVariants.primary}
    onPress={onPress}
    style={styles.button}
  />
);

type CompleteButtonProps = {
  lesson: CourseQuizTemplateProps['lesson'];
  onPress: CourseQuizTemplateProps['handleLessonProgress'];
};

function CompleteButton({ lesson, onPress }: CompleteButtonProps) {
  const askToReopen = useAskToReopen(() => onPress('incomplete'));
  const isDone = isCompleted(lesson);
  const title = t(isDone ? 'course.lesson.completed' : 'course.lesson.completeLesson');
  return (
    <RoundedButton
      title={title}
      accessibilityLabel={title}
      size={RoundedButtonSizes.medium}
      variant={RoundedButtonVariants.translucent}
      isFullWidth={false}
      iconRight={isDone ? <CompletedMark /> : undefined}
      onPress={isDone ? askToReopen : () => onPress('completed')}
    />
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 12, width: '100%' },
  // Two of them share a narrow screen.
  button: { flex: 1, paddingHorizontal: 12 },
});
