import { fetchRequest } from '@/api/fetchRequest';
import { patchRecord } from '@/api/query/patchRecord';
import { useMutation } from '@/api/query/useMutation';
import { getUpdateLessonProgressUrl } from '@/api/urls/courses';
import { useCommunityId } from '@/data/session/useCommunityId';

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
        { method: 'PATCH' },
        true,
      ),
    {
      scope: () => `lesson-progress-${lessonId}`,
      optimistic: ({ status }) =>
        patchRecord<CourseLesson>(
          [['get-course-lesson', communityId, courseId, lessonId]],
          () => true,
          () => ({ progress: { status } }),
        ),
      onSuccess({ status }) {
        if (!status) return;
        patchRecord<CourseLesson>(
          [['get-course-sections', communityId, courseId]],
          ({ id }) => Number(id) === Number(lessonId),
          () => ({ progress: { status } }),
          { within: 'lessons' },
        );
      },
    },
  );
  return { updateLessonProgress: mutateAsync, isLoading };
}
