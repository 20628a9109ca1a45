import { asList } from '@/api/query/asList';
import { isEmptyAnswer } from '@/api/query/keepHeldData';
import {
  getCourseLessonFilesUrl,
  getCourseLessonUrl,
  getCourseSectionsUrl,
} from '@/api/urls/courses';
import { useCommunityList, useCommunityQuery } from '@/data/session/useCommunityQuery';

import type { CourseLesson, CourseSection, LessonFile } from './records';

type Id = number | string;
type InCourse = { courseId: Id };
type InLesson = InCourse & { lessonId: Id };

/** The sections of a course with their lessons, as the member stands in them. */
export function useGetCourseSectionsApi({ courseId, enabled }: InCourse & { enabled?: boolean }) {
  const { data, isLoading, refetch } = useCommunityQuery<CourseSection[]>(
    ['get-course-sections', courseId],
    (communityId) => getCourseSectionsUrl({ communityId, courseId }),
    { enabled, staleTime: 5000 },
  );
  // A course must not look empty because the platform is down.
  const hasAnswer = data !== undefined && !isEmptyAnswer(data);
  return { data: hasAnswer ? asList(data) : undefined, isLoading, refetch };
}

/** `onUnavailable` learns why there is no lesson to show; a failed refetch is no reason. */
export function useGetCourseLesson({
  courseId,
  lessonId,
  onUnavailable,
}: InLesson & { onUnavailable?: (error: Error) => void }) {
  const { data, isLoading, refetch } = useCommunityQuery<CourseLesson>(
    ['get-course-lesson', courseId, lessonId],
    (communityId) => getCourseLessonUrl({ communityId, courseId, lessonId }),
    { onError: (error) => data === undefined && onUnavailable?.(error) },
  );
  return { data, isLoading, refetch };
}

export function useGetCourseLessonFiles({ courseId, lessonId }: InLesson) {
  const { records, isLoading, fetchNextPage, hasNextPage, refetch, isRefetching } =
    useCommunityList<LessonFile>(
      ['get-course-lesson-files', courseId, lessonId],
      (communityId, pageParam) =>
        getCourseLessonFilesUrl({ communityId, courseId, lessonId, pageParam }),
    );
  return { files: records, isLoading, fetchNextPage, hasNextPage, refetch, isRefetching };
}
