export type LessonTab = 'lesson' | 'comments' | 'files';

type Contents = { hasFiles: boolean; isCommentEnabled: boolean };

/** The tabs of a lesson, in their order. */
export const getTabsData = ({ hasFiles, isCommentEnabled }: Contents): LessonTab[] => [
  'lesson',
  ...(isCommentEnabled ? (['comments'] as const) : []),
  ...(hasFiles ? (['files'] as const) : []),
];
