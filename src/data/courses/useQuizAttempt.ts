import { useIsMutating } from '@tanstack/react-query';

import { ask } from '@/api/ask';
import { hasId } from '@/api/isAnswer';
import { hasArrivedWith, postOnce } from '@/api/lostAnswer';
import { getPlatformTime } from '@/api/platformClock';
import { asList } from '@/api/query/asList';
import { keepThroughOlderAnswers } from '@/api/query/earlyChanges';
import { patchRecord } from '@/api/query/patchRecord';
import { useMutation } from '@/api/query/useMutation';
import { getCourseLessonUrl, getPostQuizAttemptUrl, getQuizAttemptUrl } from '@/api/urls/courses';
import { useCommunityId } from '@/data/session/useCommunityId';
import { useCommunityRecord } from '@/data/session/useCommunityQuery';

import { LESSON_KEY } from './keys';
import type { CourseLesson, QuizAttempt, QuizResponse } from './records';

type Quiz = {
  attemptId: number;
  quizId: number;
  /** Of the lesson that the quiz belongs to. */
  courseId: number | string;
  lessonId: number | string;
  getAttemptEnabled: boolean;
};

const getHandInKey = (quizId: number | undefined) => ['submit-quiz-attempt', quizId];

/** Whether answers to the quiz are on their way, wherever they were handed in. */
export const useIsHandingIn = (quizId: number | undefined) =>
  useIsMutating({ mutationKey: getHandInKey(quizId), exact: true }) > 0;

export const hasAnswers = ({ questions }: QuizAttempt, responses: QuizResponse[]) =>
  responses.every(({ question_id, selected_options }) => {
    const question = questions.find(({ id }) => id === question_id);
    const chosen = asList(question?.options).filter(({ selected }) => selected);
    return (
      chosen.length === selected_options.length &&
      chosen.every(({ id }) => selected_options.includes(Number(id)))
    );
  });

/** One attempt at a quiz, and the way to hand in another. */
export function useQuizAttempt({ attemptId, quizId, courseId, lessonId, getAttemptEnabled }: Quiz) {
  const communityId = useCommunityId();
  const { data, isLoading, refetch } = useCommunityRecord<QuizAttempt>(
    ['get-quiz-attempt', quizId, attemptId],
    () => getQuizAttemptUrl({ communityId, quizId, attemptId }),
    { enabled: getAttemptEnabled },
  );

  const submission = useMutation(
    ({ responses }: { responses: QuizResponse[] }) => {
      const since = getPlatformTime();
      return postOnce<QuizAttempt>(
        {
          url: getPostQuizAttemptUrl({ communityId, quizId }),
          body: JSON.stringify({ responses }),
        },
        async () => {
          const lesson = await ask<CourseLesson>(
            getCourseLessonUrl({ communityId, courseId, lessonId }),
            hasId,
          );
          const latestId = lesson.latest_quiz_attempt_id;
          if (!latestId) return undefined;
          const attempt = await ask<QuizAttempt>(
            getQuizAttemptUrl({ communityId, quizId, attemptId: latestId }),
            hasId,
          );
          const isMeant = hasArrivedWith(since, attempt) && hasAnswers(attempt, responses);
          return isMeant ? attempt : undefined;
        },
      );
    },
    {
      mutationKey: getHandInKey(quizId),
      onSuccess: ({ id }) =>
        keepThroughOlderAnswers([
          patchRecord<CourseLesson>(
            [[LESSON_KEY, communityId, courseId, lessonId]],
            () => true,
            () => ({ latest_quiz_attempt_id: id }),
          ),
        ]),
    },
  );

  return {
    quizAttempt: data,
    isLoadingQuizAttempt: isLoading,
    refetchQuizAttempt: refetch,
    submitQuizAttempt: submission.mutateAsync,
    isLoadingSubmitQuizAttempt: submission.isLoading,
  };
}
