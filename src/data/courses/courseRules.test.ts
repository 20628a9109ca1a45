import { act, renderHook } from '@testing-library/react-native';

import { setLanguage, t } from '@/i18n/translate';

import { getLessonPosition, getNextLesson } from './courseOrder';
import { getDrippedDateInfo } from './getDrippedDateInfo';
import type { CourseSection } from './records';
import { useDrippedDateInfo } from './useDrippedDateInfo';

const course = [[1, 2], [12], [], [5]].map((ids, index) => ({
  id: index,
  name: '',
  lessons: ids.map((id) => ({ id, name: '', progress: { status: 'incomplete' } })),
})) as CourseSection[];

test.each([
  ['in its section', 1, 2],
  ['in the next section', 2, 12],
  ['nowhere when the next section is empty', 12, undefined],
  ['nowhere after the last lesson', 5, undefined],
  ['for an id that came as text', '2', 12],
  ['nowhere for a text that is no number', 'intro', undefined],
  ['nowhere for a lesson of another course', 99, undefined],
])('the next lesson is found %s', (_where, id, next) => {
  expect(getNextLesson(course, id)?.id).toBe(next);
});

test('a course that has not loaded has no next lesson', () => {
  expect(getNextLesson(undefined, 1)).toBeNull();
});

test('a section without a list of lessons is passed over', () => {
  const withGap = [{ id: 9, lessons: null } as unknown as CourseSection, ...course];
  expect(getNextLesson(withGap, 2)?.id).toBe(12);
  expect(getLessonPosition(withGap, 12)).toBe(2);
});

test('positions count through all sections', () => {
  expect([1, 12, 5, 99].map((id) => getLessonPosition(course, id))).toEqual([0, 2, 3, 4]);
});

describe('release times', () => {
  const now = new Date(2025, 2, 5, 9, 30);
  const at = (offset: number) => new Date(now.getTime() + offset).toISOString();

  beforeEach(() => jest.useFakeTimers({ now }));
  afterEach(() => {
    jest.useRealTimers();
    setLanguage('en');
  });

  test.each([
    ['a minute ahead', at(60_000), true],
    ['this very moment', at(0), true],
    ['a minute ago', at(-60_000), false],
    ['none', null, false],
    ['unreadable', 'soon', false],
  ])('%s', (_when, drippedAt, isAhead) => {
    expect(getDrippedDateInfo(drippedAt).shouldShowDrippedDate).toBe(isAhead);
  });

  test('pass while somebody waits for them', () => {
    const { result } = renderHook(() => useDrippedDateInfo(at(60_000)));
    act(() => jest.advanceTimersByTime(60_000));
    expect(result.current.shouldShowDrippedDate).toBe(true);
    act(() => jest.advanceTimersByTime(1));
    expect(result.current.shouldShowDrippedDate).toBe(false);
  });

  test('are written without minutes, as the language of the app does', () => {
    expect(getDrippedDateInfo(at(0)).formattedDrippedAt).toBe('09\u00a0AM on Mar 05 2025');
    const inSentence = getDrippedDateInfo(at(0), t('course.openingInSentence'));
    expect(inSentence.formattedDrippedAt).toBe('Mar 05 2025 at 09\u00a0AM');
    setLanguage('pt');
    expect(getDrippedDateInfo(at(0)).formattedDrippedAt).toBe('05 de mar de 2025 às 09h');
  });
});
