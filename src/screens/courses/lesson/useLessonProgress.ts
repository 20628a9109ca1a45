import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import apiClient from '@/api/query/apiClient';
import { asList } from '@/api/query/asList';
import { useHaptics } from '@/components/sheets/useHaptics';
import { getLessonPosition, getLessons, getNextLesson } from '@/data/courses/courseOrder';
import { SECTIONS_KEY } from '@/data/courses/keys';
import { type NewLessonStatus, useGetUpdateLessonProgress } from '@/data/courses/mutations';
import { useGetCourseSectionsApi } from '@/data/courses/queries';
import type { CourseLesson, CourseSection } from '@/data/courses/records';
import { useCommunityId } from '@/data/session/useCommunityId';
import { FOUND_SPACES_KEY } from '@/data/spaces/keys';
import { settleWithin } from '@/utils/settleWithin';

import { updateLessonContext } from './updateLessonContext';

type LessonPlace = {
  courseId: number | string;
  lesson: CourseLesson;
  /** Unknown to whoever comes from elsewhere than the course. */
  lessonsLength?: number;
  /** Of the lesson's tab. */
  navigation: NavigationProp<ParamListBase>;
};

/** Time-out for finding the next lesson; after that, the member stays on this one. */
const LONGEST_WAIT_MS = 3000;

/**
 * The next lesson has its button at the same place: a second tap, from a member who has waited for the
 * line, would complete it unseen.
 */
const RESTING_MS = 1000;

/** No ref, as the page of the lesson is a new one. */
let movedOnAt = -RESTING_MS;

/** Completing a lesson leads on to the next one. */
export function useLessonProgress({ courseId, lesson, lessonsLength, navigation }: LessonPlace) {
  const haptics = useHaptics();
  const communityId = useCommunityId();
  // Loads the sections, in which the next lesson is found.
  useGetCourseSectionsApi({ courseId });
  const { updateLessonProgress, isLoading } = useGetUpdateLessonProgress({
    courseId,
    lessonId: lesson.id,
  });

  const shownLessonId = useRef<number>(undefined);
  useEffect(() => {
    shownLessonId.current = lesson.id;
    return () => {
      shownLessonId.current = undefined;
    };
  }, [lesson.id]);

  const sectionsKey = [SECTIONS_KEY, communityId, courseId];
  const getSections = () => asList(apiClient.getQueryData<CourseSection[]>(sectionsKey));

  const moveOn = () => {
    // On a slow line the member may have gone elsewhere meanwhile.
    if (shownLessonId.current !== lesson.id || !navigation.isFocused()) return;
    const sections = getSections();
    const nextLesson = getNextLesson(sections, lesson.id);
    if (!nextLesson) return;
    movedOnAt = performance.now();
    updateLessonContext({
      navigation,
      nextLesson,
      lessonPosition: getLessonPosition(sections, nextLesson.id),
      lessonsLength: lessonsLength ?? getLessons(sections).length,
      currentCourseId: courseId,
    });
  };

  const handleLessonProgress = async (newStatus: NewLessonStatus) => {
    if (newStatus === 'completed' && performance.now() - movedOnAt < RESTING_MS) return;
    // A refusal is taken back and said where the request is made.
    const answer = await updateLessonProgress({ status: newStatus }).catch(() => undefined);
    if (!answer) return;
    // The course's card counts its lessons, and one that is open again may lock others.
    void apiClient.refetchQueries([FOUND_SPACES_KEY, communityId, 'course']);
    const freshSections = apiClient.refetchQueries(sectionsKey);
    if (answer.status !== 'completed') return;
    haptics.success();
    // Cached sections will do: only their order matters, which hardly ever changes.
    if (getSections().length === 0) await settleWithin(LONGEST_WAIT_MS, freshSections);
    moveOn();
  };

  return {
    handleLessonProgress: (status: NewLessonStatus) => void handleLessonProgress(status),
    isUpdatingLessonProgress: isLoading,
  };
}
