type LessonTab = 'lesson' | 'comments' | 'files';

export const lessonTabRoutes = {
  lesson: 'CourseLessonScreen',
  comments: 'CourseCommentsScreen',
  files: 'CourseFilesScreen',
} as const satisfies Record<LessonTab, string>;

type Contents = { hasFiles: boolean; isCommentEnabled: boolean };

/** The tabs of a lesson, in their order. */
export const getTabsData = ({ hasFiles, isCommentEnabled }: Contents): LessonTab[] => [
  'lesson',
  ...(isCommentEnabled ? (['comments'] as const) : []),
  ...(hasFiles ? (['files'] as const) : []),
];
