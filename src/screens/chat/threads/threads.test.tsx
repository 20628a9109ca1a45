import { NavigationContext } from '@react-navigation/native';
import {
  fireEvent,
  render,
  screen,
  waitFor,
  waitForElementToBeRemoved,
} from '@testing-library/react-native';

import type { ChatThread } from '@/data/chat/records';
import { InApp, signInToPlatform } from '@/testing/platform';

import { AllChatThreadsScreen } from './AllChatThreadsScreen';
import { ChatThreadCard } from './ChatThreadCard';

jest.mock('../card/ChatCard', () => {
  const { Text } = require('react-native');
  return {
    ChatCard: ({ chatMessage }: { chatMessage: { body: string } }) => (
      <Text>{chatMessage.body}</Text>
    ),
  };
});
jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual('react-native-safe-area-context'),
  useSafeAreaInsets: () => ({ bottom: 0 }),
}));
jest.mock('@/device/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@shopify/flash-list', () => ({ FlashList: require('react-native').FlatList }));

const navigate = jest.fn();
const draw = (content = <AllChatThreadsScreen />) =>
  render(
    <InApp>
      <NavigationContext value={{ navigate, addListener: () => () => {} } as never}>
        {content}
      </NavigationContext>
    </InApp>,
  );

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation());

test('a thread shows its latest replies and opens at once; it is new until marked read', async () => {
  const { fail, control } = await signInToPlatform('ben@kovalo.example');
  draw();
  expect(await screen.findByText('NEW')).toBeTruthy();
  expect(screen.getByText('Ben Okafor and Ana Duarte')).toBeTruthy();
  expect(screen.getByText('Show 3 more replies')).toBeTruthy();
  expect(screen.getByText('Writing that down.')).toBeTruthy();

  await fail({ path: '/mark_as_read', status: 422 });
  fireEvent.press(screen.getByText('Reply'));
  expect(navigate).toHaveBeenCalledWith('ChatThreadScreen', {
    message: expect.objectContaining({ replies_count: 5 }),
    roomName: 'Coffee corner',
    isMember: true,
  });
  await waitFor(async () => {
    const { requests } = await control('received', {});
    expect(requests).toContainEqual(expect.objectContaining({ method: 'POST' }));
  });
  await control('recover', {});
  expect(screen.getByText('NEW')).toBeTruthy();
  fireEvent.press(screen.getByText('Reply'));
  // An expectation that fails on the way would take seconds to describe what it found.
  await waitForElementToBeRemoved(() => screen.queryByText('NEW'));
});

test.each([
  [3, ['B', 'C'], 'Show 1 more reply'],
  [3, ['A', 'B', 'C'], undefined],
  [12, ['A', 'B', 'C'], 'Show 10 more replies'],
])('of %i replies %j are there: "%s"', async (replies_count, sent, offer) => {
  const replies = sent.map((body, id) => ({ id, body }));
  const thread = { id: 1, parent_message: { replies_count }, chat_room: { name: 'Room' }, replies };
  await signInToPlatform();
  draw(<ChatThreadCard thread={thread as unknown as ChatThread} />);
  expect(await screen.findByText('C')).toBeTruthy();
  expect(screen.queryByText(/^Show/)?.props.children).toBe(offer);
});

test('threads that can’t be had don’t pass for none', async () => {
  const { fail, control } = await signInToPlatform('ben@kovalo.example');
  await fail({ path: '/chat_threads?', status: 503 });
  draw();
  fireEvent.press(await screen.findByLabelText('Try again'));
  await control('recover', {});
  fireEvent.press(await screen.findByLabelText('Try again'));
  expect(await screen.findByText('Coffee corner')).toBeTruthy();
});
