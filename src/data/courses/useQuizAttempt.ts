import { fetchRequest } from '@/api/fetchRequest';
import { patchRecord } from '@/api/query/patchRecord';
import { useMutation } from '@/api/query/useMutation';
import { getPostQuizAttemptUrl, getQuizAttemptUrl } from '@/api/urls/courses';
import { useCommunityId } from '@/data/session/useCommunityId';
import { useCommunityQuery } from '@/data/session/useCommunityQuery';
import { t } from '@/i18n/translate';

import type { CourseLesson, QuizAttempt, QuizResponse } from './records';

type Quiz = {
  attemptId: number;
  quizId: number;
  /** Of the lesson that the quiz belongs to. */
  courseId: number | string;
  lessonId: number | string;
  getAttemptEnabled: boolean;
};

/** One attempt at a quiz, and the way to hand in another. */
export function useQuizAttempt({ attemptId, quizId, courseId, lessonId, getAttemptEnabled }: Quiz) {
  const communityId = useCommunityId();
  const { data, isLoading, refetch } = useCommunityQuery<QuizAttempt>(
    ['get-quiz-attempt', quizId, attemptId],
    () => getQuizAttemptUrl({ communityId, quizId, attemptId }),
    { enabled: getAttemptEnabled },
  );

  const submission = useMutation(
    async ({ responses }: { responses: QuizResponse[] }) => {
      const attempt = await fetchRequest<QuizAttempt>(
        getPostQuizAttemptUrl({ communityId, quizId }),
        { method: 'POST', body: JSON.stringify({ responses }) },
        true,
      );
      // The answers are thrown away once they are handed in, so that has to be certain.
      if (!attempt.id) throw new Error(t('errors.requestFailed'));
      return attempt;
    },
    {
      onSuccess: ({ id }) =>
        void patchRecord<CourseLesson>(
          [['get-course-lesson', communityId, courseId, lessonId]],
          () => true,
          () => ({ latest_quiz_attempt_id: id }),
        ),
    },
  );

  return {
    quizAttempt: data?.id ? data : undefined,
    isLoadingQuizAttempt: isLoading,
    refetchQuizAttempt: refetch,
    submitQuizAttempt: submission.mutateAsync,
    isLoadingSubmitQuizAttempt: submission.isLoading,
  };
}
