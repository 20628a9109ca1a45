import { act, renderHook } from '@testing-library/react-native';
import { useAtomValue } from 'jotai';

import { activeTabAtom, tabsAtom } from '@/data/home/homeAtoms';
import { useVaroHomeTabs } from '@/data/home/queries';

import { useHomeTabs } from './useHomeTabs';

jest.mock('@/data/home/queries');
jest.mock('@/data/session/CommunityMemberContext', () => ({
  useCommunityMemberContext: () => ({
    currentCommunityMember: { mobile_home_segments: ['feed', 'members'] },
  }),
}));

const answer = (settings: object) =>
  jest.mocked(useVaroHomeTabs).mockReturnValue(settings as never);

test('the member’s own tabs stand in for those of a branded build that are long in coming', () => {
  jest.useFakeTimers();
  answer({ isLoading: true, varoHomeTabs: [] });
  const { result, rerender } = renderHook(() => ({
    isReady: useHomeTabs().isReady,
    kinds: useAtomValue(tabsAtom).map(({ kind }) => kind),
    activeKey: useAtomValue(activeTabAtom).key,
  }));
  act(() => jest.advanceTimersByTime(4000));
  expect(result.current.isReady).toBe(false);
  act(() => jest.advanceTimersByTime(2000));
  expect(result.current).toEqual({ isReady: true, kinds: ['feed', 'members'], activeKey: 'feed' });

  const varoHomeTabs = [
    { key: '1', kind: 'custom', name: 'Start' },
    { key: '2', kind: 'feed', name: 'News' },
  ];
  answer({ isLoading: false, data: { enabled: true, pages: { 1: {}, 2: {} } }, varoHomeTabs });
  rerender({});
  expect(result.current).toEqual({ isReady: true, kinds: ['custom', 'feed'], activeKey: '2' });
  jest.useRealTimers();
});
