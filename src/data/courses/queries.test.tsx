import { renderHook, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/api/query/queryClient';
import { InApp, signInToPlatform } from '@/testing/platform';

import { useGetCourseLesson } from './queries';

jest.mock('@/device/alert/alert', () => ({ showAlert: jest.fn() }));

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
  queryClient.setDefaultOptions({ queries: { retry: false } });
});

test.each([
  [403, { isRefused: true, isMissing: false }],
  [500, { isRefused: false, isMissing: true }],
  [503, { isRefused: false, isMissing: true }],
])('only a refusal keeps a member from trying a lesson again: %i', async (status, outcome) => {
  const platform = await signInToPlatform();
  await platform.fail({ path: '/lessons/', status });
  const onRefusal = jest.fn();
  const lesson = { courseId: 107, lessonId: 1, onRefusal };
  const { result, unmount } = renderHook(() => useGetCourseLesson(lesson), { wrapper: InApp });
  const { isRefused, isMissing } = outcome;
  await waitFor(() => expect(onRefusal).toHaveBeenCalledTimes(isRefused ? 1 : 0));
  await waitFor(() => expect(result.current).toMatchObject({ isLoading: false, isMissing }));
  unmount();
});
