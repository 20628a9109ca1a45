import type { CourseSummary } from '@/data/spaces/records';

import { getLessonCount } from './getLessonCount';

const label = { singular: 'Module', plural: 'Modules' };

test.each([
  [{ lessons_count: 5, lesson_label: label }, '5 modules'],
  [{ lessons_count: 1, lesson_label: label }, '1 module'],
  [{ lessons_count: 0, lesson_label: label }, '0 module'],
  [{ lessons_count: 5, lesson_label: null }, '5 Lessons'],
  [{}, '0 Lessons'],
])('%j reads "%s"', (course, text) => {
  expect(getLessonCount(course as CourseSummary)).toBe(text);
});
