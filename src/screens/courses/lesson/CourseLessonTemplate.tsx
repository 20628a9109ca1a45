import { NavigationContext, useNavigation } from '@react-navigation/native';
import { useKeyboardState } from 'react-native-keyboard-controller';

import { Title } from '@/components/typography/Title';
import { isCompleted } from '@/data/courses/courseOrder';
import type { NewLessonStatus } from '@/data/courses/mutations';
import type { CourseLesson } from '@/data/courses/records';
import { TipTapBody } from '@/richText/view/TipTapBody';

import { CompleteLessonButton } from './CompleteLessonButton';
import { FeaturedMedia } from './FeaturedMedia';
import { getLessonMedia } from './lessonMedia';
import { ScrollViewWithFooter } from './ScrollViewWithFooter';
import { useWatchTracking } from './useWatchTracking';

type CourseLessonTemplateProps = {
  lesson: CourseLesson;
  handleLessonProgress: (status: NewLessonStatus) => void;
  isUpdatingLessonProgress: boolean;
};

/** A lesson to watch, to hear and to read. Another lesson wants another component. */
export function CourseLessonTemplate({
  lesson,
  handleLessonProgress,
  isUpdatingLessonProgress,
}: CourseLessonTemplateProps) {
  const isKeyboardOpen = useKeyboardState(({ isVisible }) => isVisible);
  const wholeLesson = useNavigation().getParent();

  const media = getLessonMedia(lesson);
  // Only this player tells how far a member has watched.
  const isEnforced = Boolean(lesson.enforce_featured_media_completion) && media?.tag === 'video';
  const { startTime, isWatched, onMessage } = useWatchTracking({
    lesson,
    isEnforced,
    onWatchedToEnd() {
      const completesItself = lesson.autocomplete_on_featured_media_completion;
      if (completesItself && !isCompleted(lesson)) handleLessonProgress('completed');
    },
  });

  return (
    <ScrollViewWithFooter
      space={40}
      footer={
        !isKeyboardOpen && (
          <CompleteLessonButton
            lesson={lesson}
            isLocked={isEnforced && !isWatched}
            isLoading={isUpdatingLessonProgress}
            onPress={handleLessonProgress}
          />
        )
      }
    >
      <Title textAlign="left" accessibilityLabel="Lesson Name">
        {lesson.name}
      </Title>
      {/* Its films go on while the member reads the comments or files beside it. */}
      <NavigationContext value={wholeLesson}>
        {media && <FeaturedMedia media={media} startTime={startTime} onMessage={onMessage} />}
        {lesson.rich_text_body && <TipTapBody body={lesson.rich_text_body} />}
      </NavigationContext>
    </ScrollViewWithFooter>
  );
}
