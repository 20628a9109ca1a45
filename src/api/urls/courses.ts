/*
 * Builds the addresses of a course's sections and lessons, and of quiz attempts. Lessons are
 * nested in their course, so their routes need both ids, whereas quizzes are addressed by
 * community and quiz alone.
 */
import { route, withQuery, type Id, type InCommunity, type Paged } from './build';

type InCourse = InCommunity & { courseId: Id };
type InLesson = InCourse & { lessonId: Id };
type OfQuiz = InCommunity & { quizId: Id };

export const getCourseSectionsUrl = ({ communityId, courseId }: InCourse) =>
  route`/v3/community/${communityId}/courses/${courseId}/sections`;

export const getCourseLessonUrl = ({ communityId, courseId, lessonId }: InLesson) =>
  route`/v3/community/${communityId}/courses/${courseId}/lessons/${lessonId}`;

/**
 * The new status travels in the query, not in a body, and is written even when empty.
 */
export const getUpdateLessonProgressUrl = ({
  communityId,
  courseId,
  lessonId,
  status,
}: InLesson & { status: string }) =>
  withQuery(route`/v3/community/${communityId}/courses/${courseId}/lessons/${lessonId}/progress`, {
    status,
  });

export const getCourseLessonFilesUrl = ({
  communityId,
  courseId,
  lessonId,
  pageParam,
}: Paged & InLesson) =>
  withQuery(route`/v3/community/${communityId}/courses/${courseId}/lessons/${lessonId}/files`, {
    page: pageParam,
    per_page: 20,
  });

/**
 * A new attempt goes to the collection; `getQuizAttemptUrl` adds the attempt's id to the same path
 * to address a single one.
 */
export const getPostQuizAttemptUrl = ({ communityId, quizId }: OfQuiz) =>
  route`/v3/community/${communityId}/quizzes/${quizId}/attempts`;

export const getQuizAttemptUrl = ({ communityId, quizId, attemptId }: OfQuiz & { attemptId: Id }) =>
  route`/v3/community/${communityId}/quizzes/${quizId}/attempts/${attemptId}`;
