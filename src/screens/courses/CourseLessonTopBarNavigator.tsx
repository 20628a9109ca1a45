import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { NavigationRouteContext, TabActions } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';

import { RetryView } from '@/components/containers/RetryView';
import { SkeletonRow } from '@/components/skeleton/Skeleton';
import { useTopTabsLook } from '@/components/tabBars/useTopTabsLook';
import { toMessageId } from '@/data/chat/messageKeys';
import { useGetCourseLessonFiles } from '@/data/courses/queries';
import type { CourseLesson } from '@/data/courses/records';
import { useDrippedDateInfo } from '@/data/courses/useDrippedDateInfo';
import { t } from '@/i18n/translate';
import type { ScreenProps } from '@/routes/routes';
import { lazyPart } from '@/utils/lazyPart';
import { toRecordId } from '@/utils/toRecordId';

import { CourseLessonFilesScreen } from './lesson/CourseLessonFilesScreen';
import { CourseLessonScreen } from './lesson/CourseLessonScreen';
import { getTabsData, lessonTabRoutes } from './lesson/getTabsData';
import { inLessonTab } from './lesson/inLessonTab';
import { LessonBookmark } from './lesson/LessonBookmark';
import { LessonTabBar } from './lesson/LessonTabBar';
import { LockedCourseLessonTemplate } from './lesson/LockedCourseLessonTemplate';
import { useOpenedLesson } from './useOpenedLesson';

const Tabs = createMaterialTopTabNavigator();

/** Loaded lazily, so that a lesson doesn't wait for the code of chats. */
const CourseLessonCommentsScreen = lazyPart(
  () => import('./lesson/CourseLessonCommentsScreen'),
  'CourseLessonCommentsScreen',
);

/** A lesson with its comments and its files. */
export function CourseLessonTopBarNavigator({ navigation, route }: ScreenProps<'CourseLesson'>) {
  const look = useTopTabsLook();
  const {
    lessonsIndex,
    lessonsLength,
    shouldDefaultToComments = false,
    shouldShowQuizResults = false,
  } = route.params;
  const courseId = toRecordId(route.params.courseId);
  const lessonId = toRecordId(route.params.lessonId);
  const { lesson, isLoading, isMissing, refetch } = useOpenedLesson({ courseId, lessonId });
  const { files } = useGetCourseLessonFiles({ courseId, lessonId });
  const isReleased = !useDrippedDateInfo(lesson?.dripped_at).shouldShowDrippedDate;

  useLayoutEffect(() => {
    const title = lesson && isReleased ? getTitle(lesson, lessonsIndex, lessonsLength) : '';
    navigation.setOptions({
      headerTitle: isLoading ? () => <SkeletonRow width={100} shouldAddMargin={false} /> : title,
      headerRight: () => <LessonBookmark courseId={courseId} lessonId={lessonId} lesson={lesson} />,
    });
  }, [navigation, courseId, lessonId, lesson, isReleased, isLoading, lessonsIndex, lessonsLength]);

  const roomUuid = lesson?.is_comments_enabled ? lesson.chat_room_uuid : undefined;
  const opensComments = shouldDefaultToComments && Boolean(roomUuid);
  // Only for later changes of the params, as by a tapped notification: the first tab is set below.
  useEffect(() => {
    if (!opensComments) return;
    const tabs = navigation.getState().routes.find(({ key }) => key === route.key)?.state;
    if (!tabs?.key) return;
    navigation.dispatch({ ...TabActions.jumpTo(lessonTabRoutes.comments), target: tabs.key });
  }, [opensComments, navigation, route.key, route.params]);

  if (isMissing) return <RetryView onRetry={() => void refetch()} />;
  if (!lesson) return null;
  if (!isReleased) return <LockedCourseLessonTemplate lesson={lesson} />;

  const tabs = getTabsData({ hasFiles: files.length > 0, isCommentEnabled: Boolean(roomUuid) });
  return (
    <Tabs.Navigator
      initialRouteName={opensComments ? lessonTabRoutes.comments : lessonTabRoutes.lesson}
      {...look}
      screenLayout={inLessonTab}
      tabBar={(props) =>
        tabs.length > 1 && <LessonTabBar {...props} lesson={lesson} fileCount={files.length} />
      }
    >
      <Tabs.Screen name={lessonTabRoutes.lesson} initialParams={{ courseId, lessonId }}>
        {(tab) => (
          <CourseLessonScreen
            navigation={tab.navigation}
            courseId={courseId}
            lesson={lesson}
            lessonsIndex={lessonsIndex}
            lessonsLength={lessonsLength}
            shouldShowQuizResults={shouldShowQuizResults}
          />
        )}
      </Tabs.Screen>
      {roomUuid && (
        <Tabs.Screen name={lessonTabRoutes.comments}>
          {() => (
            // Notifications lead to the lesson's route: a new way there opens the thread again.
            <NavigationRouteContext value={route}>
              <CourseLessonCommentsScreen
                key={roomUuid}
                chatRoomUuid={roomUuid}
                parentMessageId={toMessageId(route.params.parentMessageId)}
              />
            </NavigationRouteContext>
          )}
        </Tabs.Screen>
      )}
      {tabs.includes('files') && (
        <Tabs.Screen name={lessonTabRoutes.files}>
          {() => <CourseLessonFilesScreen courseId={courseId} lessonId={lessonId} />}
        </Tabs.Screen>
      )}
    </Tabs.Navigator>
  );
}

/** Empty when the lesson wasn't opened from its course, and its position is unknown. */
function getTitle({ lesson_label: noun }: CourseLesson, index?: number, length?: number) {
  if (index === undefined || length === undefined) return '';
  const place = { x: index + 1, y: length };
  return noun?.singular
    ? t('course.lesson.lessonXofYCustomLabel', { ...place, label: noun.singular })
    : t('course.lesson.lessonXofY', place);
}
