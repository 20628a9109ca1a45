import { asList } from '@/api/query/asList';

import type { CourseLesson, CourseSection } from './records';

type Sections = CourseSection[] | null | undefined;

/** All lessons of a course, in the order in which they are taken. */
export const getLessons = (sections: Sections): CourseLesson[] =>
  asList(sections).flatMap(({ lessons }) => asList(lessons));

export const isCompleted = (lesson: CourseLesson) => lesson.progress?.status === 'completed';

/** Where the lesson stands in its course, from 0; as many as there are lessons when it isn't there. */
export function getLessonPosition(sections: Sections, lessonId: number) {
  const lessons = getLessons(sections);
  const position = lessons.findIndex(({ id }) => id === lessonId);
  return position < 0 ? lessons.length : position;
}

const hasId = (id: number) => (lesson: CourseLesson) => Number(lesson.id) === id;

/** By order alone: the next lesson may be locked. An empty section after this one is the end. */
export function getNextLesson(sections: Sections, lessonId: number | string): CourseLesson | null {
  const id = Number(lessonId);
  const inSections = asList(sections).map(({ lessons }) => asList(lessons));
  const index = inSections.findIndex((lessons) => lessons.some(hasId(id)));
  const section = inSections[index];
  if (!section) return null;
  return section[section.findIndex(hasId(id)) + 1] ?? inSections[index + 1]?.[0] ?? null;
}
