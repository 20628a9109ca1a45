import { NavigationContext } from '@react-navigation/native';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { renderWithTheme } from '@/components/theme/renderWithTheme';
import type { AdvancedSearchRecord } from '@/data/search/records';
import { showToast } from '@/device/toast/showToast';
import { SearchCard } from '@/screens/live/search/SearchCard';

import { AdvancedSearchCard } from './AdvancedSearchCard';

const mockAlert = jest.fn();
const mockFetch = jest.fn();
jest.mock('@/device/alert/alert', () => ({ showAlert: (text: string) => mockAlert(text) }));
jest.mock('@/device/toast/showToast');
jest.mock('@/api/fetchRequest', () => ({ fetchRequest: () => mockFetch() }));
jest.mock('@/data/session/CommunityContext', () => ({
  useCommunityContext: () => ({ currentCommunity: { id: 1 } }),
}));

const navigation = { navigate: jest.fn(), isFocused: () => true };

const draw = (card: React.ReactElement) =>
  renderWithTheme(<NavigationContext value={navigation as never}>{card}</NavigationContext>);

const drawResult = (record: object) =>
  draw(<AdvancedSearchCard searchRecord={record as AdvancedSearchRecord} searchText="a" />);

const fields = [
  'name',
  'headline',
  'avatar_url',
  'emoji',
  'custom_emoji_url',
  'highlighted_name',
  'highlighted_body',
  'body',
  'author',
  'space',
];

test.each(['space', 'post', 'event', 'lesson', 'comment', 'community_member', 'poll'])(
  'a %s with fields of any kind has its row',
  (type) => {
    for (const value of [null, 7, true, {}, [], { name: {} }]) {
      const odd = Object.fromEntries(fields.map((field) => [field, value]));
      const { unmount } = drawResult({ id: 1, type, ...odd });
      screen.getByTestId('search-card-1');
      unmount();
      draw(<SearchCard searchRecord={{ id: 1, type, attributes: odd }} searchText="a" />).unmount();
    }
  },
);

const inSpace = { space: { id: 3 } };

test.each([
  [{ type: 'post', ...inSpace }, 'PostDetailsScreen', { postId: 9, communityId: '1', spaceId: 3 }],
  [{ type: 'event' }, 'PostDetailsScreen', { postId: 9, communityId: '1', spaceId: undefined }],
  [{ type: 'community_member' }, 'MemberScreen', { memberId: '9' }],
  [
    { type: 'comment', post_id: 5, space_id: 3, parent_comment_id: 8 },
    'SingleCommentScreen',
    { commentId: 8, postId: 5, spaceId: 3 },
  ],
  [{ type: 'lesson', ...inSpace }, 'CourseLesson', { courseId: 3, lessonId: 9 }],
])('%p opens', (record, route, params) => {
  drawResult({ id: 9, ...record });
  fireEvent.press(screen.getByTestId('search-card-9'));
  expect(navigation.navigate).toHaveBeenLastCalledWith(route, params, { pop: false });
});

test('a space is looked up first; without an answer nothing opens, which is said', async () => {
  drawResult({ id: 9, type: 'space', name: 'News' });
  navigation.navigate.mockClear();
  mockFetch.mockRejectedValueOnce(new Error('offline'));
  mockFetch.mockResolvedValueOnce({ id: 9, space_type: 'basic' });
  fireEvent.press(screen.getByTestId('search-card-9'));
  fireEvent.press(screen.getByTestId('search-card-9'));
  await waitFor(() => expect(navigation.navigate).toHaveBeenCalledTimes(1));
  expect(navigation.navigate.mock.lastCall[0]).toBe('BasicSpaceScreen');
  expect(showToast).toHaveBeenCalledWith('offline');
});

test('what has no screen says so', () => {
  drawResult({ id: 9, type: 'poll' });
  fireEvent.press(screen.getByTestId('search-card-9'));
  expect(mockAlert).toHaveBeenCalledWith('This search result is currently unsupported');
});
