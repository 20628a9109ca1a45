import { act, renderHook } from '@testing-library/react-native';

import { useGetMemberTags } from '@/data/members/queries';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import type { CommunityMemberTag } from '@/data/session/records';

import {
  MemberTagsBottomSheetProvider,
  useMemberTagsBottomSheet,
} from './MemberTagsBottomSheetProvider';

const mockPresent = jest.fn();
const mockPages = [
  {
    records: [
      { id: 1, is_public: true },
      { name: 'without id', is_public: true },
    ],
  },
  { records: [{ id: 2, is_public: false }] },
];

jest.mock('@/device/haptics/haptics', () => ({ playHaptic: jest.fn() }));
jest.mock('@/data/session/CommunityMemberContext', () => ({
  useCommunityMemberContext: jest.fn(),
}));
jest.mock('@/api/query/useInfiniteQuery', () => ({
  useInfiniteQuery: () => ({ data: { pages: mockPages } }),
}));
jest.mock('./MemberTagsBottomSheet', () => ({
  MemberTagsBottomSheet: ({ bottomSheetRef }: { bottomSheetRef: { current: unknown } }) => {
    bottomSheetRef.current = { present: mockPresent, dismiss: jest.fn() };
    return null;
  },
}));

test.each([
  [true, [1, 2]],
  [false, [1]],
])('an administrator (%p) sees the tags %j', (isAdmin, ids) => {
  jest.mocked(useCommunityMemberContext).mockReturnValue({ isAdmin } as never);
  const { result } = renderHook(() => useGetMemberTags());
  expect(result.current.memberTags.map(({ id }) => id)).toEqual(ids);
});

test('the picker opens a moment later unless cancelled, and only single picking starts empty', () => {
  jest.useFakeTimers();
  const tags = [{ id: 1 } as CommunityMemberTag];
  const { result } = renderHook(useMemberTagsBottomSheet, {
    wrapper: MemberTagsBottomSheetProvider,
  });
  act(() => result.current.updateSelectedMemberTags(tags));

  act(() => result.current.openMemberTagsBottomSheet({ allowMultiSelection: true })());
  act(() => jest.advanceTimersByTime(300));
  expect(mockPresent).not.toHaveBeenCalled();
  expect(result.current.selectedMemberTags).toEqual(tags);

  act(() => void result.current.openMemberTagsBottomSheet());
  act(() => jest.advanceTimersByTime(300));
  expect(mockPresent).toHaveBeenCalledTimes(1);
  expect(result.current.selectedMemberTags).toEqual([]);
  jest.useRealTimers();
});
