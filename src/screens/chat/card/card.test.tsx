import { NavigationContext } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';

import { queryClient } from '@/api/query/queryClient';
import { QueryClientProviderWrapper } from '@/api/query/QueryClientProviderWrapper';
import { renderWithTheme } from '@/components/theme/renderWithTheme';
import type { ChatRoomMessage } from '@/data/chat/records';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';

import type { MessageActionsConfig } from '../actions/MessageActions';
import { ChatCardComponent, type ChatCardProps } from './ChatCard';
import { isSameCard } from './isSameCard';

const mockOpen = jest.fn<void, [MessageActionsConfig]>();
jest.mock('../actions/MessageActionsProvider', () => ({
  useMessageActions: () => ({ openMessageActionsWithConfig: mockOpen }),
}));
jest.mock('@/data/session/CommunityMemberContext', () => ({
  useCommunityMemberContext: jest.fn(),
}));
jest.mock('@/richText/view/AudioRenderer', () => ({}));
jest.mock('@/device/haptics/haptics', () => ({ playHaptic: jest.fn() }));
jest.mock('@/components/sheets/useCustomActionSheet', () => ({
  useCustomActionSheet: () => ({}),
}));

const text = (value: string) => ({
  type: 'doc' as const,
  content: [{ type: 'paragraph', content: [{ type: 'text', text: value }] }],
});
const message: ChatRoomMessage = {
  id: 7,
  chat_room_id: 1,
  chat_room_uuid: 'room',
  chat_room_participant_id: 3,
  rich_text_body: { body: text('Kettle’s on') },
  sender: { id: 3, community_member_id: 30, user_public_uid: 'ben', name: 'Ben' },
  reactions: [],
  replies_count: 0,
  sent_at: '2026-03-05T10:00:00Z',
  created_at: '2026-03-05T10:00:00Z',
};
const reactions = [
  { emoji: 'heart', count: 1000, community_member_ids: [10, 30] },
  { emoji: 'joy', count: 0, community_member_ids: [] },
  { emoji: 'rocket', count: 4, community_member_ids: [30] },
];

const navigate = jest.fn();
const onPressReaction = jest.fn();
const draw = (
  props: Partial<ChatCardProps> = {},
  { uid = 'ana', isAdmin = false, features = true } = {},
) => {
  jest.mocked(useCommunityMemberContext).mockReturnValue({
    isAdmin,
    currentCommunityMember: {
      id: 10,
      public_uid: uid,
      features: { chat_reactions_enabled: features },
    },
  } as never);
  return renderWithTheme(
    <QueryClientProviderWrapper client={queryClient}>
      <NavigationContext value={{ navigate, addListener: () => () => {} } as never}>
        <ChatCardComponent chatMessage={message} onPressReaction={onPressReaction} {...props} />
      </NavigationContext>
    </QueryClientProviderWrapper>,
  );
};
const longPress = () => {
  fireEvent(screen.getByTestId('chat-card-7'), 'longPress');
  return mockOpen.mock.lastCall![0];
};

beforeEach(() => jest.clearAllMocks());

test.each([
  ['own', { uid: 'ben' }, true, ['Edit Message', 'Reply in thread'], true],
  ['own', { uid: 'ben' }, false, ['Edit Message'], true],
  ['another', {}, true, ['Reply in thread'], false],
  ['another', { isAdmin: true }, false, [], true],
])(
  '%s message, seen by %j, replies allowed: %s',
  (_whose, member, allowReplyInThread, options, canDelete) => {
    draw({ allowReplyInThread }, member);
    const config = longPress();
    expect(config.options.map(({ label }) => label)).toEqual(options);
    expect(config).toMatchObject({ canDelete, shouldShowReactionBar: true });
  },
);

test('only known reactions that somebody has given are shown, and only where they are enabled', () => {
  const { unmount } = draw({ chatMessage: { ...message, reactions } });
  expect(screen.getByText('999+')).toBeTruthy();
  expect(screen.queryByText('😂')).toBeNull();
  fireEvent.press(screen.getByText('❤️'));
  expect(onPressReaction.mock.lastCall[0]).toMatchObject({ emoji: 'heart', hasReacted: true });
  // From the sheet an emoji is always added.
  longPress().onPressEmoji('heart');
  expect(onPressReaction.mock.lastCall[0]).toMatchObject({ emoji: 'heart', hasReacted: false });
  unmount();

  draw({ chatMessage: { ...message, reactions, replies_count: 1 } }, { features: false });
  expect(screen.queryByText('999+')).toBeNull();
  expect(screen.getByText('1 reply')).toBeTruthy();
});

test('a picture hands a long press on', () => {
  const picture = {
    type: 'file' as const,
    signed_id: 'a',
    filename: 'a.png',
    url: '/a.png',
    content_type: 'image/png',
    byte_size: 5,
  };
  draw({ chatMessage: { ...message, rich_text_body: { attachments: [picture] } } });
  fireEvent(screen.getByLabelText('a.png'), 'longPress');
  expect(mockOpen).toHaveBeenCalledTimes(1);
});

test('a message that is being sent takes no touches', () => {
  draw({ chatMessage: { ...message, id: 'pending-1' } as never, isSending: true });
  expect(screen.getByText('Sending...')).toBeTruthy();
  fireEvent.press(screen.getByText('Kettle’s on'));
  expect(navigate).not.toHaveBeenCalled();
});

test('a grouped message shows its sender only when it is bookmarked', () => {
  const { unmount } = draw({ shouldGroupMessage: true });
  expect(screen.queryByText('Ben')).toBeNull();
  unmount();
  draw({
    shouldGroupMessage: true,
    chatMessage: { ...message, bookmark_id: 5 },
    chatDetails: { pinned_message: message } as never,
  });
  expect(screen.getByText('Ben')).toBeTruthy();
  expect(screen.getByText('Pinned & saved to bookmarks')).toBeTruthy();
});

test.each([
  [text('  '), false],
  [text('.'), true],
  [{ type: 'doc' as const, content: [{ type: 'paragraph' }] }, true],
  // Bodies are kept as any program wrote them.
  [text(5 as never), true],
  [{ type: 'doc' as const, content: 5 as never }, true],
])('a message with the text %j and a file has a text: %s', (body, hasText) => {
  draw({ chatMessage: { ...message, rich_text_body: { body } } });
  expect(Boolean(screen.queryByLabelText('Message Text Sent By Ben'))).toBe(hasText);
});

test('records without most of their fields still make a card', () => {
  const odd = { id: 7, sender: null, reactions: null, sent_at: null, rich_text_body: null };
  draw({ chatMessage: odd as never });
  expect(screen.getByTestId('chat-card-7')).toBeTruthy();
});

test('a card is drawn again only for what can be seen on it', () => {
  const before: ChatCardProps = { chatMessage: message, onPressReaction };
  const room = (pinned?: ChatRoomMessage) => ({ pinned_message: pinned }) as never;
  const isSame = (after: Partial<ChatCardProps>) => isSameCard(before, { ...before, ...after });
  expect(
    isSame({
      chatMessage: structuredClone(message),
      onPressReaction: () => {},
      chatDetails: room(),
    }),
  ).toBe(true);
  expect(isSame({ chatDetails: room(message) })).toBe(false);
  expect(isSame({ shouldGroupMessage: true })).toBe(false);
  expect(isSame({ chatMessage: { ...message, replies_count: 1 } })).toBe(false);
  expect(isSame({ onPressReaction: undefined })).toBe(false);
});
