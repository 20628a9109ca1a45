import { fetchRequest } from '@/api/fetchRequest';
import { isUncertain } from '@/api/lostAnswer';
import apiClient from '@/api/query/apiClient';
import { keepThroughOlderAnswers } from '@/api/query/earlyChanges';
import { patchRecord } from '@/api/query/patchRecord';
import { retryUpTo } from '@/api/query/retries';
import { useMutation } from '@/api/query/useMutation';
import { getUpdateLessonProgressUrl } from '@/api/urls/courses';
import { useCommunityId } from '@/data/session/useCommunityId';

import { LESSON_KEY, SECTIONS_KEY } from './keys';
import type { CourseLesson, LessonProgress } from './records';

type Lesson = { courseId: number | string; lessonId: number | string };

/** What a member may say of a lesson; only the server locks one. */
export type NewLessonStatus = Exclude<LessonProgress['status'], 'locked'>;

/** Completes a lesson, or opens it again. */
export function useGetUpdateLessonProgress({ courseId, lessonId }: Lesson) {
  const communityId = useCommunityId();
  const { mutateAsync, isLoading } = useMutation(
    ({ status }: { status: NewLessonStatus }) =>
      fetchRequest<LessonProgress>(
        getUpdateLessonProgressUrl({ communityId, courseId, lessonId, status }),
        { method: 'PATCH', isAnswer: (progress) => Boolean(progress.status) },
        true,
      ),
    {
      scope: () => `lesson-progress-${lessonId}`,
      // Idempotent. Without an answer the member would not get on to the next lesson.
      retry: retryUpTo(1),
      optimistic: ({ status }) =>
        patchRecord<CourseLesson>(
          [[LESSON_KEY, communityId, courseId, lessonId]],
          () => true,
          () => ({ progress: { status } }),
        ),
      onSuccess({ status }) {
        keepThroughOlderAnswers([
          patchRecord<CourseLesson>(
            [[SECTIONS_KEY, communityId, courseId]],
            ({ id }) => Number(id) === Number(lessonId),
            () => ({ progress: { status } }),
            { within: 'lessons' },
          ),
        ]);
      },
      onError(error) {
        // The platform may have made the change all the same. The lesson itself is
        // asked for anyway.
        if (isUncertain(error)) {
          void apiClient.refetchQueries([SECTIONS_KEY, communityId, courseId]);
        }
      },
    },
  );
  return { updateLessonProgress: mutateAsync, isLoading };
}
