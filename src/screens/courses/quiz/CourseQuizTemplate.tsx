import { useEffect, useEffectEvent, useRef } from 'react';

import { RetryView } from '@/components/containers/RetryView';
import { useHaptics } from '@/components/sheets/useHaptics';
import type { SheetHandle } from '@/components/sheets/useModalHandle';
import { Title } from '@/components/typography/Title';
import type { NewLessonStatus } from '@/data/courses/mutations';
import type { CourseLesson, QuizAttempt } from '@/data/courses/records';
import { TipTapBody } from '@/richText/view/TipTapBody';

import { ScrollViewWithFooter } from '../lesson/ScrollViewWithFooter';
import { QuizButtons } from './QuizButtons';
import { QuizResults } from './QuizResults';
import { ReviewAnswersBottomSheet } from './ReviewAnswersBottomSheet';

export type CourseQuizTemplateProps = {
  lesson: CourseLesson;
  /** The latest one, if there is any. */
  quizAttempt?: QuizAttempt;
  /** Retries an attempt that failed to load. */
  reloadAttempt: () => void;
  answeredQuestions?: number;
  isQuizInProgress: boolean;
  /** Answers are being sent, so the quiz can't be started. */
  isHandingIn: boolean;
  /** The member has just handed their answers in. */
  shouldShowQuizResultsOnStart: boolean;
  handleLessonProgress: (status: NewLessonStatus) => void;
  onPressStartQuiz: () => void;
  onPressStartOver: () => void;
};

/** A lesson that is a quiz: how it went last, and the ways into it. */
export function CourseQuizTemplate(props: CourseQuizTemplateProps) {
  const { lesson, quizAttempt, isQuizInProgress, shouldShowQuizResultsOnStart } = props;
  const haptics = useHaptics();
  const reviewSheet = useRef<SheetHandle>(null);

  const showNewResults = useEffectEvent(() => {
    haptics.success();
    reviewSheet.current?.present();
  });
  const newAttemptId = shouldShowQuizResultsOnStart ? quizAttempt?.id : undefined;
  useEffect(() => {
    if (newAttemptId) showNewResults();
  }, [newAttemptId]);

  const description = lesson.quiz?.description;
  return (
    <>
      <ScrollViewWithFooter
        space={20}
        isFooterFilled={isQuizInProgress}
        footer={<QuizButtons {...props} />}
      >
        <Title textAlign="left" accessibilityLabel="Lesson Name">
          {lesson.name}
        </Title>
        {quizAttempt ? (
          <QuizResults
            quizAttempt={quizAttempt}
            onPressReview={() => reviewSheet.current?.present()}
          />
        ) : (
          Boolean(lesson.latest_quiz_attempt_id) && <RetryView onRetry={props.reloadAttempt} />
        )}
        {description?.body?.content?.length ? <TipTapBody body={description} /> : null}
      </ScrollViewWithFooter>
      {quizAttempt && (
        <ReviewAnswersBottomSheet bottomSheetRef={reviewSheet} quizAttempt={quizAttempt} />
      )}
    </>
  );
}
