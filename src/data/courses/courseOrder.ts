import type { CourseLesson, CourseSection } from './records';

type Sections = CourseSection[] | null | undefined;

/** All lessons of a course, in the order in which they are taken. */
export const getLessons = (sections: Sections): CourseLesson[] =>
  (sections ?? []).flatMap(({ lessons }) => lessons ?? []);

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
  const index = (sections ?? []).findIndex(({ lessons }) => lessons?.some(hasId(id)));
  const section = sections?.[index];
  if (!section) return null;
  const place = section.lessons.findIndex(hasId(id));
  return section.lessons[place + 1] ?? sections[index + 1]?.lessons?.[0] ?? null;
}
