/*
 * Runs both screens against the real query code, with just the request, the community and the
 * navigation replaced. The tests check which addresses are requested, what a press on a member
 * does and how further pages load. Since a screen hands its title to the navigator instead of
 * drawing it, the title is taken from the last `setOptions` call and rendered separately.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { fetchRequest } from '@/api/fetchRequest';
import { queryClient } from '@/api/query/queryClient';
import { QueryClientProviderWrapper } from '@/api/query/QueryClientProviderWrapper';
import { renderWithTheme } from '@/components/theme/renderWithTheme';

import { LikedByScreen } from './LikedByScreen';
import { VotedByScreen } from './VotedByScreen';

// The factory has to call `require` itself, because Jest lifts `jest.mock` above the imports.
jest.mock('@shopify/flash-list', () => ({ FlashList: require('react-native').FlatList }));
jest.mock('@/data/session/CommunityContext', () => ({
  useCommunityContext: () => ({ currentCommunity: { id: 3 } }),
}));
// Clearing the mocks resets their calls but not their answers, so each test sets its own response.
jest.mock('@/api/fetchRequest');

/**
 * The `mock` prefix is what lets a lifted factory refer to this variable. It is read when
 * `useNavigation` is called, by which time it has its value.
 */
const mockNavigation = { push: jest.fn(), setOptions: jest.fn() };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
}));

const draw = (element: ReactElement) =>
  renderWithTheme(
    <QueryClientProviderWrapper client={queryClient}>{element}</QueryClientProviderWrapper>,
  );
/**
 * The comma in `<Props,>` keeps the parser from taking the type parameter for a JSX tag.
 */
const screenProps = <Props,>(params: object) =>
  ({ navigation: mockNavigation, route: { params } }) as Props;
const drawLikes = (params: object) => draw(<LikedByScreen {...screenProps(params)} />);

/** The header title, as the stack would draw it. */
const drawTitle = () => draw(mockNavigation.setOptions.mock.lastCall[0].headerTitle());

/**
 * Cuts each address up to and including its version, so that "…/v1/community/3" becomes
 * "/community/3".
 */
const requested = () =>
  jest.mocked(fetchRequest).mock.calls.map(([url]) => url.replace(/^.*\/v\d/, ''));

const member = (id: number) => ({ community_member_id: id, name: `Member ${id}` });
const preview = [{ id: 900, name: 'Ana Duarte' }];

// The tests share one query client. The post case and the preview test use the same query key, so
// without clearing, the second would find the pages of the first.
afterEach(() => {
  queryClient.clear();
  jest.clearAllMocks();
});

// The addresses are compared as whole strings, so the order of the query parameters counts.
test.each([
  ['post', '/community/3/posts/8/user_likes?page=1&per_page=20', '1 like'],
  ['comment', '/community/3/comments/8/user_likes?per_page=20&page=1', '1 like'],
  ['event', '/community/3/events/8/event_attendees?per_page=20&page=1', '1 participant'],
])('the members behind the count of a %s', async (contentType, url, count) => {
  jest.mocked(fetchRequest).mockResolvedValue({ records: [member(5)], page: 1 });
  drawLikes({ contentId: '8', contentType, firstThreeMembers: preview, totalCount: 1 });
  // The preview has to be there at once, before the request has answered.
  expect(screen.getByText('Ana Duarte')).toBeTruthy();
  fireEvent.press(await screen.findByText('Member 5'));
  expect(mockNavigation.push).toHaveBeenCalledWith('MemberScreen', { memberId: '5' });
  expect(requested()).toEqual([url]);
  // Comes last, because `screen` refers to the latest render and the list is out of reach after
  // this.
  drawTitle();
  expect(screen.getByText(count)).toBeTruthy();
});

test('the preview stays when the list does not load, and leads nowhere', async () => {
  // A response without records leaves the loaded list empty, so the preview remains.
  jest.mocked(fetchRequest).mockResolvedValue({});
  drawLikes({ contentId: '8', contentType: 'post', firstThreeMembers: preview, totalCount: 2 });
  // The first call sets the skeleton and the second the title, so the press below happens after
  // loading has ended.
  await waitFor(() => expect(mockNavigation.setOptions).toHaveBeenCalledTimes(2));
  fireEvent.press(screen.getByText('Ana Duarte'));
  expect(mockNavigation.push).not.toHaveBeenCalled();
});

test('the voters of an option come page by page', async () => {
  jest.mocked(fetchRequest).mockImplementation(async (url) => {
    const page = Number(/[?&]page=(\d)/.exec(url)?.[1]);
    // The second vote of each page has no member and must not break the list.
    const votes = [{ id: page, community_member: member(page) }, { id: page + 10 }];
    return { records: votes, page, has_next_page: page < 2 };
  });
  const poll = {
    id: 4,
    results: {
      detailed_results: [{ poll_option_id: 6, percentage: 37.142857142857146, responses: 2 }],
    },
  };
  const params = { poll, pollOption: { id: 6, value: 'Oak' } };
  draw(<VotedByScreen {...screenProps(params)} />);
  await screen.findByText('Member 1');
  fireEvent(screen.getByTestId('members-list'), 'endReached');
  await screen.findByText('Member 2');
  // Page 2 says that nothing follows, so reaching the end again must not send a third request.
  fireEvent(screen.getByTestId('members-list'), 'endReached');
  expect(requested()).toHaveLength(2);
  drawTitle();
  expect(screen.getByText('37%, 2 votes')).toBeTruthy();
});
