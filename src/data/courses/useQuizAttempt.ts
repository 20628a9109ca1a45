import { useIsMutating } from '@tanstack/react-query';

import { fetchRequest } from '@/api/fetchRequest';
import { hasId } from '@/api/isAnswer';
import { keepThroughOlderAnswers } from '@/api/query/earlyChanges';
import { patchRecord } from '@/api/query/patchRecord';
import { useMutation } from '@/api/query/useMutation';
import { getPostQuizAttemptUrl, getQuizAttemptUrl } from '@/api/urls/courses';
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

/** One attempt at a quiz, and the way to hand in another. */
export function useQuizAttempt({ attemptId, quizId, courseId, lessonId, getAttemptEnabled }: Quiz) {
  const communityId = useCommunityId();
  const { data, isLoading, refetch } = useCommunityRecord<QuizAttempt>(
    ['get-quiz-attempt', quizId, attemptId],
    () => getQuizAttemptUrl({ communityId, quizId, attemptId }),
    { enabled: getAttemptEnabled },
  );

  const submission = useMutation(
    ({ responses }: { responses: QuizResponse[] }) =>
      fetchRequest<QuizAttempt>(
        getPostQuizAttemptUrl({ communityId, quizId }),
        { method: 'POST', body: JSON.stringify({ responses }), isAnswer: hasId },
        true,
      ),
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
