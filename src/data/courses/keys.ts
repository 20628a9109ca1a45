export const LESSON_KEY = 'get-course-lesson'; // then communityId, courseId, lessonId
export const SECTIONS_KEY = 'get-course-sections'; // then communityId, courseId
