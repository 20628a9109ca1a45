/*
 * Runs raw notification data through `readPushPayload` and `getPushTarget` together and compares
 * the screen and its parameters. The big table covers data that leads somewhere, the smaller one
 * data that leads nowhere. The last tests cover rooms, whose target also depends on what is in
 * front and on the community. The navigation state is faked through one variable, which is reset
 * before each test.
 */
import { fetchRequest } from '@/api/fetchRequest';

import { getPushTarget } from './getPushTarget';
import { readPushPayload } from './pushPayload';

jest.mock('@/api/fetchRequest');

/** The screen above all others, or none while the app starts. */
let mockInFront: string | undefined;
jest.mock('@/routes/navigationRef', () => ({
  navigationRef: {
    isReady: () => mockInFront !== undefined,
    // Only the last route counts as the one in front; `Root` beneath it holds the tabs.
    getRootState: () => ({ routes: [{ name: 'Root' }, { name: mockInFront }] }),
  },
}));
// By default something covers the tabs, which is why the rooms in the table open as a plain
// `ChatRoomScreen` and not inside `Root`.
beforeEach(() => {
  mockInFront = 'ModalNavigator';
});

const room = 'room-8';
const message = { notifiable_type: 'ChatRoomMessage' };
/**
 * The ids mix text and numbers on purpose, while the expected parameters are numbers: '7' has to
 * arrive as 7.
 */
const comment = { notifiable_type: 'Comment', notifiable_id: '7', post_id: '3', space_id: 2 };
const course = { notifiable_type: 'Courses::Lesson', space_id: 12, community_id: 1, lesson_id: 4 };

/**
 * Community 1 always stands beside the body, even when the other fields are packed into it. The
 * result is a pair, or undefined when there is no target.
 */
const open = async (data: object) => {
  const target = await getPushTarget(readPushPayload({ community_id: 1, ...data }));
  return target && [target.screen, target.params];
};

// Several rows fix the order of the rules: a comment wins over a room, and a room wins over a
// post. A reply opens its parent, so id 7 with parent 5 gives `commentId` 5 and scrolls to 7.
test.each<[string, object, string, object]>([
  [
    'a comment, even with a room',
    { ...comment, chat_room_uuid: room },
    'SingleCommentScreen',
    { commentId: 7, postId: 3, spaceId: 2, isComingFromPushNotification: true },
  ],
  [
    'a reply beneath its comment',
    { ...comment, parent_comment_id: '5' },
    'SingleCommentScreen',
    { commentId: 5, replyIdToScroll: 7 },
  ],
  [
    'a room, whatever the type',
    { notifiable_type: 'Post', post_id: 3, chat_room_uuid: room, message_id: '9' },
    'ChatRoomScreen',
    { chatRoom: { uuid: room }, scrollToMessageId: 9 },
  ],
  [
    'a thread at its first message',
    { chat_room_uuid: room, message_id: 9, parent_message_id: 8 },
    'ChatRoomScreen',
    { scrollToMessageId: 8, parentMessageId: 8 },
  ],
  [
    'a thread without its message',
    { chat_room_uuid: room, parent_message_id: 8 },
    'ChatRoomScreen',
    { scrollToMessageId: 8, parentMessageId: 8 },
  ],
  [
    'the chat of a lesson',
    { ...message, space_id: '2', lesson_id: '4', parent_message_id: '8' },
    'CourseLesson',
    { courseId: 2, lessonId: 4, shouldDefaultToComments: true, parentMessageId: 8 },
  ],
  [
    'the chat of a space',
    { ...message, space_id: 2, parent_message_id: '8' },
    'ChatSpaceScreen',
    { spaceId: 2, parentMessageId: 8 },
  ],
  [
    'a post',
    { notifiable_type: 'Post', post_id: '3', space_id: '2' },
    'PostDetailsScreen',
    { postId: 3, communityId: '1', spaceId: 2 },
  ],
  ['a lesson through its course', course, 'CourseScreen', { courseId: 12 }],
  [
    'a member',
    { notifiable_type: 'CommunityMember', notifiable_id: 5 },
    'MemberScreen',
    { memberId: '5' },
  ],
  [
    'a live stream',
    { notifiable_type: 'LiveStreams::Room', action_web_url: 'https://a.example/live/1' },
    'LiveStreamWebViewScreen',
    { url: 'https://a.example/live/1' },
  ],
])('%s', async (_name, data, screen, params) => {
  // Only the lesson row needs an answer: its space 12 is looked up, and the type `course` turns it
  // into `CourseScreen`.
  jest.mocked(fetchRequest).mockResolvedValue({ id: 12, space_type: 'course' });
  expect(await open(data)).toEqual([screen, expect.objectContaining(params)]);
  // The same fields as JSON in the body must lead to the same place as those beside it.
  expect(await open({ body: JSON.stringify(data) })).toEqual([
    screen,
    expect.objectContaining(params),
  ]);
});

// The body 'null' parses without an error and still has to read as no fields. In the last row the
// null beside the body hides the 3 inside it, so the post has no id and no rule applies.
test.each([
  ['a live stream without address', { notifiable_type: 'Live::Room' }],
  ['a message of nowhere', message],
  ['a type of a later release', { notifiable_type: 'Badge', notifiable_id: 1 }],
  ['a body of plain text', { body: 'Come and see' }],
  ['an empty body', { body: 'null' }],
  ['a null beside the body', { post_id: null, body: '{"notifiable_type":"Post","post_id":3}' }],
])('%s leads nowhere', async (_name, data) => expect(await open(data)).toBeUndefined());

// Undefined makes the navigation not ready, and `Root` means that nothing covers the tabs. Both
// lead into the tab, and `initial: false` keeps the tab's first screen beneath the room.
test.each([undefined, 'Root'])('a room opens in its tab when %s is in front', async (inFront) => {
  mockInFront = inFront;
  const nested = { screen: 'ChatRoomScreen', initial: false };
  expect(await open({ chat_room_uuid: room })).toEqual([
    'Root',
    { screen: 'MessagesTab', params: expect.objectContaining(nested) },
  ]);
});

// `ModalNavigator` is in front here, which would give a plain `ChatRoomScreen` if the flag didn't
// overrule it.
test('a room of another community opens in its tab, whatever is in front', async () => {
  const push = readPushPayload({ community_id: 2, chat_room_uuid: room });
  expect((await getPushTarget(push, { isOfOtherCommunity: true }))?.screen).toBe('Root');
});
