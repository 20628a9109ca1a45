import type { Target } from './routes';

type Id = number | null | undefined;
type SpaceMessage = { spaceId: Id; lessonId: Id; parentMessageId: Id };

/** The room of a message that belongs to a space: the chat of one of its lessons, or the space itself. */
export function toSpaceMessage({
  spaceId,
  lessonId,
  parentMessageId,
}: SpaceMessage): Target | undefined {
  if (!spaceId) return undefined;
  const thread = { parentMessageId: parentMessageId || undefined };
  if (!lessonId) return { screen: 'ChatSpaceScreen', params: { spaceId, ...thread } };
  return {
    screen: 'CourseLesson',
    params: {
      courseId: spaceId,
      lessonId: Number(lessonId),
      shouldDefaultToComments: true,
      ...thread,
    },
  };
}
