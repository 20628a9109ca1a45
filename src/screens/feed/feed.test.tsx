/*
 * Renders feed rows, the topics row and the welcome banner, and checks which layout is drawn, what
 * a press calls and what a screen reader is told. Navigation, row actions and attendance are
 * mocked, so the tests see that a handler is called, not what it goes on to do. The mocks are
 * shared by the tests and cleared before each one. Most cases vary one post and one event defined
 * near the top.
 */
import { configure, fireEvent, screen } from '@testing-library/react-native';

import { renderWithTheme } from '@/components/theme/renderWithTheme';
import type { Post } from '@/data/posts/records';

import { getItemType } from './getItemType';
import { PostItem } from './PostItem';
import { TopicsRow } from './TopicsRow';
import { WelcomeBanner } from './WelcomeBanner';

/**
 * One mock serves navigate and push, so the tests don't depend on which of them a component uses.
 */
const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: mockNavigate, push: mockNavigate }),
}));
const mockLike = jest.fn();
const mockOpen = jest.fn();
jest.mock('@/screens/posts/actions/useRowActions', () => ({
  useRowActions: () => ({ onLike: mockLike, goToPostDetails: mockOpen }),
}));
// Empty loading states let the event footer be drawn with no answer under way.
jest.mock('@/screens/posts/event/useAttendance', () => ({
  useAttendance: () => ({ loadingStates: {} }),
}));
jest.mock('@/screens/posts/event/useJoinStream', () => ({ useJoinStream: () => ({}) }));

// These parts draw nothing, which keeps web content and the sheet out of the rendered tree.
jest.mock('@/device/webView/WebView', () => ({ WebView: () => null }));
jest.mock('@/device/webView/ForeignHtml', () => ({ ForeignHtml: () => null }));
jest.mock('@/screens/posts/event/EventConfirmationBottomSheet', () => ({
  EventConfirmationBottomSheet: () => null,
}));

// Screen readers get a card as one button, and its texts are hidden from them.
configure({ defaultIncludeHiddenElements: true });

// Forgets earlier calls but keeps what the mocks return; the tests that expect exactly one call
// rely on it.
beforeEach(() => jest.clearAllMocks());

/**
 * The date is taken when the tests start, because the spoken label further down expects 'less than
 * a minute ago'.
 */
const post = {
  id: 7,
  name: 'Steam box',
  space: { id: 103, name: 'Workbench' },
  created_at: new Date().toISOString(),
  author: { community_member_id: 12, name: 'Ben Okafor', headline: 'Chairs' },
  body_plain_text_without_attachments: 'It bent nothing.',
  is_liking_enabled: true,
} as Post;

/**
 * Inherits the name 'Steam box' as well, yet the label expected below says 'Open evening', so for
 * an event the display title wins.
 */
const event = {
  ...post,
  post_type: 'event',
  display_title: 'Open evening',
  event_setting_attributes: { starts_at: '2030-03-05T18:00:00', ends_at: '2030-03-05T20:00:00' },
} as Post;

// The parts of a type come in a fixed order: kind, cover, trix, tiptap, title. The first case is
// an event too, but being pinned outranks the rest, and the second has no post type and so becomes
// 'basic'.
test.each([
  [{ post_type: 'event', is_pinned_at_top_of_space: true }, 'pinned'],
  [{ body: { attachments_array: [{}] }, display_title: 'A' }, 'basic-with-trix-with-title'],
  [
    { post_type: 'image', cover_image: 'a', tiptap_body: { attachments: [{}] }, name: 'A' },
    'image-with-cover-with-tiptap-with-title',
  ],
])('the kind of row of %j', (record, type) => {
  expect(getItemType(record as unknown as Post)).toBe(type);
});

/** What tells the layouts apart. */
const signs = {
  feed: 'post-desc',
  card: 'flexible-cover-image',
  eventRow: 'event-title',
  eventCard: 'event title',
};
/**
 * Looks for a label that begins with the sign, then for a test id. A found element has props, so
 * the result is true, and with neither it is false.
 */
const has = (sign: string) =>
  Boolean(screen.queryByLabelText(new RegExp(`^${sign}`)) ?? screen.queryByTestId(sign)?.props);

const pinned = { ...post, is_pinned_at_top_of_space: true };
/**
 * Without a type of its own, this event has to be recognized by the postType prop.
 */
const untypedEvent = { ...event, post_type: undefined };

// The third entry lists the signs that must be found, in the key order of signs, and any further
// sign fails the case. An event card shows three, as it also has an excerpt and a cover. The list
// layout of a plain post has none, hence the empty arrays. A pinned post keeps the feed layout
// even in a list, unless allowPinnedPost is false.
test.each<[string, React.ComponentProps<typeof PostItem>, string[]]>([
  ['a post', { post }, ['feed']],
  ['a post in a calendar', { post, displayView: 'calendar' }, ['feed']],
  ['a post as a card', { post, displayView: 'cards' }, ['card']],
  ['a post in a list', { post, displayView: 'list' }, []],
  ['a pinned post', { post: pinned, displayView: 'list' }, ['feed']],
  ['a post pinned elsewhere', { post: pinned, displayView: 'list', allowPinnedPost: false }, []],
  ['an event in a list', { post: event, displayView: 'list' }, ['eventRow']],
  ['an event as a card', { post: event, displayView: 'cards' }, ['feed', 'card', 'eventCard']],
  [
    'an event by the list that it is in',
    { post: untypedEvent, postType: 'event', displayView: 'calendar' },
    ['eventRow'],
  ],
])('the layout of %s', (_name, props, layout) => {
  renderWithTheme(<PostItem {...props} />);
  expect(Object.keys(signs).filter((name) => has(signs[name as keyof typeof signs]))).toEqual(
    layout,
  );
});

test('a row opens and likes its post', () => {
  renderWithTheme(<PostItem post={post} />);
  fireEvent.press(screen.getByLabelText('Post Title, Steam box'));
  fireEvent.press(screen.getByLabelText('Like'));
  // One call each also shows that pressing Like does not open the post as well.
  expect(mockOpen).toHaveBeenCalledTimes(1);
  expect(mockLike).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByText('Ben Okafor'));
  // The id is the number 12 in the record and reaches the route as a string.
  expect(mockNavigate).toHaveBeenCalledWith('MemberScreen', { memberId: '12' });
});

// The names are compared in order: first the card with all that it says, then its buttons. The 26
// likes set below turn up in 'Like, 26', while the event offers just RSVP.
test.each([
  [
    post,
    ['Steam box, Ben Okafor, less than a minute ago, It bent nothing.', 'Like, 26', 'Comment'],
  ],
  [event, ['Post Card, Open evening, Mar 05 • 6:00 PM - 8:00 PM, It bent nothing.', 'RSVP']],
])('a screen reader gets a card as one and then its buttons', (record, names) => {
  renderWithTheme(
    <PostItem post={{ ...record, user_likes_count: 26, is_comments_enabled: true }} />,
  );
  const cards = screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel);
  // Buttons without a label of their own are left out of the comparison.
  expect(cards.filter(Boolean)).toEqual(names);
});

test('a post with half of its fields is still drawn', () => {
  // The blank name still counts as the name, so the display title must not appear in its place.
  const bare = { id: 1, name: ' ', display_title: 'Title' } as Post;
  for (const displayView of ['feed', 'cards', 'list', 'home-feed'] as const) {
    const { unmount } = renderWithTheme(<PostItem post={bare} displayView={displayView} />);
    expect(screen.queryByText('Title')).toBeNull();
    // Each tree is removed before the next is drawn, so that a query sees one layout at a time.
    unmount();
  }
  // There is no expectation here: the case passes when drawing and removing the row doesn't throw.
  for (const post_type of ['image', 'event'] as const) {
    renderWithTheme(<PostItem post={{ ...bare, post_type }} displayView="home-feed" />).unmount();
  }
});

// The name is cut after 20 characters, the last of them a space, and three dots follow. The setter
// is a mock, so topic 3 stays active through both presses.
test('topics are cut, chosen and left again', () => {
  const setActiveTopicId = jest.fn();
  const topics = [{ id: 3, name: 'A topic with a long name', admin_only: false }];
  renderWithTheme(
    <TopicsRow topics={topics} activeTopicId={3} setActiveTopicId={setActiveTopicId} />,
  );
  fireEvent.press(screen.getByText('A topic with a long ...'));
  fireEvent.press(screen.getByTestId('topic-0'));
  expect(setActiveTopicId.mock.calls).toEqual([[3], [undefined]]);
});

// Covers three banners: line breaks of either kind become single spaces, a video opens the full
// screen modal instead of the banner's screen, and a description that is not a string leaves the
// title to be shown.
test.each([
  [
    { title: 'Hello', description_plain_text: 'one\r\ntwo\nthree' },
    'one two three',
    'WelcomeBannerScreen',
  ],
  [
    { is_video: true, title: 'Film', cover_media: { url: 'film.mp4' } },
    'Video',
    'FullScreenModalNavigator',
  ],
  [{ title: 'Hello', description_plain_text: 7 as never }, 'Hello', 'WelcomeBannerScreen'],
])('a welcome banner %j', (banner, text, screenName) => {
  renderWithTheme(<WelcomeBanner banner={banner} onDismissBanner={jest.fn()} />);
  fireEvent.press(screen.getByText(text));
  expect(mockNavigate).toHaveBeenCalledWith(screenName, expect.anything());
});
