import { useNavigation } from '@react-navigation/native';
import { useAtomValue } from 'jotai';

import { usePullToRefresh } from '@/api/query/usePullToRefresh';
import { activeTopicAtom } from '@/data/home/homeAtoms';
import { useSpaceSearch } from '@/data/spaces/queries';
import type { CourseSummary } from '@/data/spaces/records';
import { t } from '@/i18n/translate';

import { CourseDirectorySkeleton } from '../courses/CourseDirectorySkeleton';
import { CourseItem } from '../courses/CourseItem';
import type { HomeTabListConfig } from './HomeTabListConfig';
import { useIsActiveKind } from './useIsActiveKind';

/** The community's courses, of one topic or of all. */
export function useCoursesDirectoryConfig(): HomeTabListConfig<CourseSummary> {
  const navigation = useNavigation();
  const list = useSpaceSearch({
    spaceType: 'course',
    activeTopicId: useAtomValue(activeTopicAtom),
    enabled: useIsActiveKind('courses'),
  });
  const { spaceSearch: courses } = list;
  const { refreshing, onRefresh } = usePullToRefresh(list.refetch);

  return {
    data: courses,
    renderItem: ({ item: course }) => (
      <CourseItem
        course={course}
        onPress={() => navigation.navigate('CourseScreen', { courseId: course.id })}
      />
    ),
    getItemType: () => 'course',
    hasSeparators: true,
    isLoading: list.isLoading,
    placeholder: <CourseDirectorySkeleton />,
    isRefetching: refreshing,
    query: list,
    shouldShowEmptyMessage: courses.length === 0 && !list.isLoading,
    emptyMessage: { title: t('home.noCourses') },
    onRefresh,
    testID: 'courses-directory-flatlist',
  };
}
