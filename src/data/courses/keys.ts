/** How the query cache's keys begin. The community's id comes next, then what is named here. */

/** The course and the lesson. */
export const LESSON_KEY = 'get-course-lesson';
/** The course. */
export const SECTIONS_KEY = 'get-course-sections';
