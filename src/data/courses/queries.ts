import { isUnreachable } from '@/api/query/noAnswer';
import { RefusedError } from '@/api/RefusedError';
import {
  getCourseLessonFilesUrl,
  getCourseLessonUrl,
  getCourseSectionsUrl,
} from '@/api/urls/courses';
import {
  useCommunityList,
  useCommunityQuery,
  useCommunityRecord,
} from '@/data/session/useCommunityQuery';

import { LESSON_KEY, SECTIONS_KEY } from './keys';
import type { CourseLesson, CourseSection, LessonFile } from './records';

type Id = number | string;
type InCourse = { courseId: Id };
type InLesson = InCourse & { lessonId: Id };

/** The sections of a course with their lessons, as the member stands in them. */
export function useGetCourseSectionsApi({ courseId, enabled }: InCourse & { enabled?: boolean }) {
  const { data, isLoading, refetch } = useCommunityQuery<CourseSection[]>(
    [SECTIONS_KEY, courseId],
    (communityId) => getCourseSectionsUrl({ communityId, courseId }),
    { enabled, staleTime: 5000, isAnswer: Array.isArray },
  );
  return { data, isLoading, refetch };
}

/** `onRefusal` learns why the platform gives no lesson to show; a failed refetch is no reason. */
export function useGetCourseLesson({
  courseId,
  lessonId,
  onRefusal,
}: InLesson & { onRefusal?: (error: Error) => void }) {
  const { data, ...query } = useCommunityRecord<CourseLesson>(
    [LESSON_KEY, courseId, lessonId],
    (communityId) => getCourseLessonUrl({ communityId, courseId, lessonId }),
    {
      onError(reason) {
        if (data === undefined && reason instanceof RefusedError) onRefusal?.(reason);
      },
    },
  );
  return {
    data,
    isLoading: query.isLoading,
    /** Nothing is known of the lesson, and asking again may help. */
    isMissing: isUnreachable({ data, ...query }),
    refetch: query.refetch,
  };
}

export function useGetCourseLessonFiles({ courseId, lessonId }: InLesson) {
  const { records, ...list } = useCommunityList<LessonFile>(
    ['get-course-lesson-files', courseId, lessonId],
    (communityId, pageParam) =>
      getCourseLessonFilesUrl({ communityId, courseId, lessonId, pageParam }),
  );
  return { files: records, ...list };
}
