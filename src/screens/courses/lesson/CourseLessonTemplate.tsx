import { useColorScheme } from 'react-native';
import { useKeyboardState } from 'react-native-keyboard-controller';

import {
  RoundedButton,
  RoundedButtonSizes,
  RoundedButtonVariants,
} from '@/components/buttons/RoundedButton';
import { getTextColor } from '@/components/buttons/roundedButtonColors';
import { LockIcon } from '@/components/icons/LockIcon';
import { useCustomActionSheet } from '@/components/sheets/useCustomActionSheet';
import { useHaptics } from '@/components/sheets/useHaptics';
import { useTheme } from '@/components/theme/useTheme';
import { Title } from '@/components/typography/Title';
import { isCompleted } from '@/data/courses/courseOrder';
import type { NewLessonStatus } from '@/data/courses/mutations';
import type { CourseLesson } from '@/data/courses/records';
import { useOpenUrl } from '@/data/links/useOpenUrl';
import { showAlert } from '@/device/alert/alert';
import { t } from '@/i18n/translate';
import { renderTipTapBody } from '@/richText/view/renderTipTapBody';

import { CompletedMark } from './CompletedMark';
import { FeaturedMedia } from './FeaturedMedia';
import { getLessonMedia } from './lessonMedia';
import { ScrollViewWithFooter } from './ScrollViewWithFooter';
import { useAskToReopen } from './useAskToReopen';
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
  const theme = useTheme();
  const { showActionSheet } = useCustomActionSheet();
  const { openUrl } = useOpenUrl();
  const isKeyboardOpen = useKeyboardState(({ isVisible }) => isVisible);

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
          <CompleteButton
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
      {media && <FeaturedMedia media={media} startTime={startTime} onMessage={onMessage} />}
      {lesson.rich_text_body &&
        renderTipTapBody(lesson.rich_text_body, theme, showActionSheet, openUrl)}
    </ScrollViewWithFooter>
  );
}

type CompleteButtonProps = {
  lesson: CourseLesson;
  /** Until the video has been watched. */
  isLocked: boolean;
  isLoading: boolean;
  onPress: (status: NewLessonStatus) => void;
};

function CompleteButton({ lesson, isLocked, isLoading, onPress }: CompleteButtonProps) {
  const haptics = useHaptics();
  const askToReopen = useAskToReopen(() => onPress('incomplete'));
  const shared = { size: RoundedButtonSizes.large, isLoading, isFullWidth: false };

  if (isCompleted(lesson)) {
    return (
      <RoundedButton
        {...shared}
        title={t('course.lesson.completed')}
        accessibilityLabel="Completed"
        variant={RoundedButtonVariants.translucent}
        iconRight={<CompletedMark />}
        onPress={askToReopen}
      />
    );
  }

  const complete = () => {
    if (!isLocked) {
      onPress('completed');
      return;
    }
    haptics.error();
    showAlert(t('course.enforceLessonAlert.title'), t('course.enforceLessonAlert.description'));
  };
  const noun = lesson.lesson_label?.singular;
  return (
    <RoundedButton
      {...shared}
      title={
        noun
          ? t('course.lesson.completeLessonCustomLabel', { label: noun })
          : t('course.lesson.completeLesson')
      }
      accessibilityLabel="Complete Lesson"
      iconRight={isLocked ? <Padlock /> : undefined}
      onPress={complete}
    />
  );
}

/** In the colour of the button's title. */
function Padlock() {
  const theme = useTheme();
  const isSystemDark = useColorScheme() === 'dark';
  const variant = RoundedButtonVariants.primary;
  return <LockIcon size={16} color={getTextColor({ theme, variant, isSystemDark })} />;
}
