import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useLayoutEffect } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { RefusedError } from '@/api/RefusedError';
import { column } from '@/components/containers/column';
import { Container } from '@/components/containers/Container';
import { RetryView } from '@/components/containers/RetryView';
import { useGetCourseSectionsApi } from '@/data/courses/queries';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { useGetSpaceApi } from '@/data/spaces/queries';
import { useUnlockSpace } from '@/data/spaces/unlocking';
import { useSpaceSetup } from '@/data/spaces/useSpaceSetup';
import { unlockOrientation } from '@/device/orientation/orientation';
import type { AppNavigation, EmbeddableScreenProps } from '@/routes/routes';
import type { LessonTarget } from '@/screens/shared/courseOutline/CourseSections';
import { getSpaceScreenRightHeader } from '@/screens/spaces/header/SpaceScreenHeaderRight';
import { getSpaceScreenHeaderTitle } from '@/screens/spaces/header/SpaceScreenHeaderTitle';
import { LockScreen } from '@/screens/spaces/lockScreen/LockScreen';
import { PrivateSpaceTemplate } from '@/screens/spaces/lockScreen/PrivateSpaceTemplate';
import { toRecordId } from '@/utils/toRecordId';

import { CourseTemplate } from './course/CourseTemplate';
import { CourseSkeleton } from './CourseSkeleton';

/** A course: how far the member has come, and its lessons. */
export function CourseScreen({ route, paramsFromProps }: EmbeddableScreenProps<'CourseScreen'>) {
  const courseId = toRecordId(paramsFromProps?.spaceId ?? route?.params.courseId ?? 0);
  const navigation = useNavigation<AppNavigation>();
  const { bottom } = useSafeAreaInsets();
  const { currentCommunityMember } = useCommunityMemberContext();
  const { space, shownSpace, isLoading, error, refetch } = useGetSpaceApi(courseId);
  const { refetch: refetchSections, ...sections } = useGetCourseSectionsApi({ courseId });
  const reload = () => {
    void refetch();
    void refetchSections();
  };
  const { unlockSpaceContent } = useUnlockSpace({ onUnlockSuccess: reload });
  useSpaceSetup(space);
  // Lessons open with time, and members also learn on their other devices.
  useFocusEffect(useCallback(() => void refetchSections(), [refetchSections]));

  useEffect(() => {
    unlockOrientation().catch((error) => console.warn('The screen stays as it is held:', error));
  }, []);

  useLayoutEffect(() => {
    if (!shownSpace?.id) return;
    navigation.setOptions({
      headerShown: true,
      headerTitle: () => getSpaceScreenHeaderTitle(shownSpace),
      headerRight: () => getSpaceScreenRightHeader(shownSpace),
    });
  }, [navigation, shownSpace]);

  const isMember = space?.is_member ?? false;
  const navigateToCourseLesson = ({ lessonStatus, ...lesson }: LessonTarget) => {
    if (!isMember) return;
    if (lessonStatus === 'locked') {
      const { lessonId } = lesson;
      navigation.navigate('LockedCourseLessonScreen', { lessonId, courseId });
    } else {
      navigation.navigate('CourseLesson', { ...lesson, courseId });
    }
  };

  if (isLoading) return <CourseSkeleton />;
  const isUnreachable = !space?.id && !(error instanceof RefusedError);
  if (isUnreachable) return <RetryView onRetry={reload} />;
  if (!space?.policies?.can_view_space) {
    const blocks = space?.lock_screen_blocks ?? [];
    return blocks.length > 0 && !isMember ? (
      <LockScreen blocks={blocks} space={space} unlockSpaceContent={unlockSpaceContent} />
    ) : (
      <PrivateSpaceTemplate />
    );
  }
  if (sections.isLoading) return <CourseSkeleton />;
  if (!sections.data) return <RetryView onRetry={reload} />;
  return (
    <Container noPadding justifyContent="flex-start">
      <ScrollView
        testID="course-content"
        style={{ width: '100%' }}
        contentContainerStyle={[column, { paddingBottom: bottom }]}
      >
        <CourseTemplate
          sections={sections.data}
          course={space}
          isMember={isMember}
          memberName={currentCommunityMember?.name ?? ''}
          canJoin={sections.data.length > 0}
          navigateToCourseLesson={navigateToCourseLesson}
        />
      </ScrollView>
    </Container>
  );
}
